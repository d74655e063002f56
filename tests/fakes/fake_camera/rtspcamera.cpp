#include "rtspcamera.h"

#include <chrono>
#include <gst/app/gstappsrc.h>
#include <gst/rtsp-server/rtsp-server.h>
#include <stdexcept>
#include <vector>

namespace fake {

namespace {

constexpr char Pipeline[] = "( appsrc name=source is-live=true do-timestamp=true format=time "
                            "! x264enc tune=zerolatency speed-preset=ultrafast key-int-max=25 threads=1 "
                            "! rtph264pay name=pay0 pt=96 config-interval=-1 )";

GMainContext* newContext()
{
    gst_init(nullptr, nullptr);
    return g_main_context_new();
}

GstCaps* capsOf(QSize size)
{
    return gst_caps_new_simple("video/x-raw", "format", G_TYPE_STRING, "I420", "width", G_TYPE_INT, size.width(),
                               "height", G_TYPE_INT, size.height(), "framerate", GST_TYPE_FRACTION, 25, 1, nullptr);
}

GstBuffer* draw(QSize size, uint16_t number)
{
    const auto pixels = size_t(size.width()) * size.height();
    std::vector<uint8_t> picture(pixels * 3 / 2, 128);
    for (size_t i = 0; i < pixels; ++i) {
        const int stripe = int(i % size.width()) * 16 / size.width();
        picture[i] = number >> (15 - stripe) & 1 ? 235 : 16;
    }
    GstBuffer* const buffer = gst_buffer_new_allocate(nullptr, picture.size(), nullptr);
    gst_buffer_fill(buffer, 0, picture.data(), picture.size());
    return buffer;
}

void requireLogin(GstRTSPServer* server, GstRTSPMediaFactory* factory, const std::string& user,
                  const std::string& password)
{
    GstRTSPAuth* const login = gst_rtsp_auth_new();
    GstRTSPToken* const token = gst_rtsp_token_new(GST_RTSP_TOKEN_MEDIA_FACTORY_ROLE, G_TYPE_STRING, "user", nullptr);
    gst_rtsp_auth_set_supported_methods(login, GST_RTSP_AUTH_DIGEST);
    gst_rtsp_auth_add_digest(login, user.c_str(), password.c_str(), token);
    gst_rtsp_token_unref(token);
    gst_rtsp_server_set_auth(server, login);
    g_object_unref(login);
    gst_rtsp_media_factory_add_role(factory, "user", GST_RTSP_PERM_MEDIA_FACTORY_ACCESS, G_TYPE_BOOLEAN, TRUE,
                                    GST_RTSP_PERM_MEDIA_FACTORY_CONSTRUCT, G_TYPE_BOOLEAN, TRUE, nullptr);
}

} // namespace

RtspCamera::RtspCamera(const std::string& address, uint16_t port, const std::string& user, const std::string& password)
    : context(newContext()), loop(g_main_loop_new(context, FALSE)), server(gst_rtsp_server_new())
{
    gst_rtsp_server_set_address(server, address.c_str());
    gst_rtsp_server_set_service(server, std::to_string(port).c_str());

    GstRTSPMediaFactory* const factory = gst_rtsp_media_factory_new();
    gst_rtsp_media_factory_set_launch(factory, Pipeline);
    gst_rtsp_media_factory_set_shared(factory, TRUE);
    if (!user.empty()) requireLogin(server, factory, user, password);
    const auto take = +[](GstRTSPMediaFactory*, GstRTSPMedia* media, RtspCamera* self) {
        GstElement* const pipeline = gst_rtsp_media_get_element(media);
        const std::lock_guard<std::mutex> lock(self->mutex);
        if (self->source) gst_object_unref(self->source);
        self->source = gst_bin_get_by_name(GST_BIN(pipeline), "source");
        gst_object_unref(pipeline);
    };
    g_signal_connect(factory, "media-configure", G_CALLBACK(take), this);
    GstRTSPMountPoints* const mounts = gst_rtsp_server_get_mount_points(server);
    gst_rtsp_mount_points_add_factory(mounts, "/stream", factory);
    g_object_unref(mounts);

    id = gst_rtsp_server_attach(server, context);
    if (id == 0) throw std::runtime_error("RTSP port " + std::to_string(port) + " can not be opened");
    serverThread = std::thread([this] { g_main_loop_run(loop); });
    filmThread = std::thread([this] { film(); });
}

RtspCamera::~RtspCamera()
{
    ends = true;
    filmThread.join();
    const auto cutOff = +[](GstRTSPServer*, GstRTSPClient*, gpointer) { return GST_RTSP_FILTER_REMOVE; };
    gst_rtsp_server_client_filter(server, cutOff, nullptr);
    g_main_loop_quit(loop);
    serverThread.join();
    g_source_destroy(g_main_context_find_source_by_id(context, id));
    while (g_main_context_iteration(context, FALSE)) {
    }
    if (source) gst_object_unref(source);
    g_object_unref(server);
    g_main_loop_unref(loop);
    g_main_context_unref(context);
}

void RtspCamera::setSize(QSize newSize)
{
    const std::lock_guard<std::mutex> lock(mutex);
    size = newSize;
}

void RtspCamera::serveOnlyUdp()
{
    GstRTSPMountPoints* const mounts = gst_rtsp_server_get_mount_points(server);
    GstRTSPMediaFactory* const factory = gst_rtsp_mount_points_match(mounts, "/stream", nullptr);
    gst_rtsp_media_factory_set_protocols(factory, GST_RTSP_LOWER_TRANS_UDP);
    g_object_unref(factory);
    g_object_unref(mounts);
}

void RtspCamera::film()
{
    for (auto next = std::chrono::steady_clock::now(); !ends; std::this_thread::sleep_until(next)) {
        next += std::chrono::milliseconds(40);
        const std::lock_guard<std::mutex> lock(mutex);
        if (!source || isStalled) continue;
        GstCaps* const caps = capsOf(size);
        gst_app_src_set_caps(GST_APP_SRC(source), caps);
        gst_caps_unref(caps);
        gst_app_src_push_buffer(GST_APP_SRC(source), draw(size, number));
    }
}

int numberIn(const QImage& picture)
{
    int number = 0;
    for (int stripe = 0; stripe < 16; ++stripe) {
        const QPoint middle((2 * stripe + 1) * picture.width() / 32, picture.height() / 2);
        number = number * 2 + (qGray(picture.pixel(middle)) > 127);
    }
    return number;
}

} // namespace fake
