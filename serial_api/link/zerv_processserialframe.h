// Finds the answer to one request in the bytes that the line delivers, in whatever pieces and with whatever around it.
#pragma once

#include "commandAuxiliary.h"

class zerv_processSerialFrame
{
public:
    // product decides the length of some long answers, which carry none themselves. A refusal does not tell which
    // request it is for, so it is no answer to a question that makes sure of the order.
    zerv_processSerialFrame(const Frame& request, uint16_t product, bool isQuestion = false)
        : request(request), product(product), isQuestion(isQuestion)
    {}

    // Looks through all bytes received so far, from the first that may still begin the answer. Once an answer has
    // begun, what stands inside it is no answer, unless the line has gone silent and it is clear that the rest does not
    // come. Gives an empty frame while there is none.
    Frame processFrame(const unsigned char* received, size_t count, bool silent);

    // Bytes before this one are no longer needed.
    size_t position() const { return first; }

    // The same bytes now begin at the position told before.
    void rewind() { first = 0; }

private:
    enum : size_t
    {
        Incomplete = 0,
        NoAnswer = SIZE_MAX
    };

    // The length that a frame beginning here has, or one of the two above.
    size_t frameLength(const unsigned char* frame, size_t count) const;
    size_t longFrameLength(const unsigned char* frame, size_t count) const;
    bool sentByTheSensor(uint8_t to, uint8_t from) const;
    bool answersTheRequest(uint8_t code) const;

    // A byte of the request's payload, or -1 behind its end.
    int payload(size_t index) const;

    const Frame& request;
    const uint16_t product;
    const bool isQuestion;
    size_t first = 0;
};
