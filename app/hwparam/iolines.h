// The lines of the 3659's boards that the debug page switches, in the order in which it reads them:
//
//     LINE(number, name of the check box, name in the command log after switching, and after reading)
#pragma once

// clang-format off
#define SUPPLY_LINES(LINE) \
    LINE(13, MB_3659_VRegSync_En,          "RIA_VREG_SYNC_EN",      "MB_VREG_SYNC_EN") \
    LINE(14, MB_3659_AFE_EN_3V3_ANA,       "MB_AFE_EN_3V3_ANA",     "MB_AFE_EN_3V3_ANA") \
    LINE(15, MB_3659_AFE_EN_1V8_ANA,       "MB_AFE_EN_1V8_ANA",     "MB_AFE_EN_1V8_ANA") \
    LINE(16, MB_3659_AFE_EN_1V8_DIG,       "MB_AFE_EN_1V8_DIG",     "MB_AFE_EN_1V8_DIG") \
    LINE(47, MB_3659_AFE_EN_5V0_ANA,       "MB_AFE_EN_5V0_ANA",     "MB_AFE_EN_5V0_ANA") \
    LINE(18, RFE_3659_EN_3V3_RX,           "RFE_EN_3V3_RX",         "RFE_EN_3V3_RX") \
    LINE( 4, RFE_365_5MHz_Testsig_EN,      "RIA_5MHZ_TEST_SIGNAL",  "RIA_5MHZ_TEST_SIGNAL")

// Whoever uses the table passes a macro of four arguments, which is expanded once per row.
// LINE_SLOT below turns the first row into on_checkBox_MB_3659_AFE_PDN_FAST_clicked(bool on),
// which calls switchLine(20, "MB_AFE_PDN_FAST", on) and ignores the fourth argument. Qt connects
// such slots by name, so the second column must match the check box's object name after
// "checkBox_". The number, not the position, picks the line: 49 stands before 48, and sorting the
// rows would change the order of reading. A line comment inside the macro would swallow the rows
// after it.
#define SIGNAL_LINES(LINE) \
    LINE(20, MB_3659_AFE_PDN_FAST,         "MB_AFE_PDN_FAST",       "MB_AFE_PDN_FAST") \
    LINE(21, MB_3659_AFE_PDN_GBL,          "MB_AFE_PDN_GBL",        "MB_AFE_PDN_GBL") \
    LINE(22, MB_3659_AFE_RESET,            "MB_AFE_RESET",          "MB_AFE_RESET") \
    LINE(23, MB_3659_SPI_AFE_LVLSHIFT_EN,  "MB_AFE_SPI_EN",         "MB_AFE_SPI_EN") \
    LINE(24, MB_3659_CLK_AFE_EN,           "MB_AFE_CLK_EN",         "MB_AFE_CLK_EN") \
    LINE(25, MB_3659_ALT_CLK_AFE_EN,       "MB_AFE_ALT_CLK_EN",     "MB_AFE_ALT_CLK_EN") \
    LINE(26, RFE_3659_PllChipEn,           "RFE_CE_PLL",            "RFE_CE_PLL") \
    LINE(27, RFE_3659_PllTxDataEn,         "RFE_PLL_TXDATA_EN",     "RFE_PLL_TXDATA_EN") \
    LINE(28, RFE_3659_CE_VCO,              "RFE_CE_VCO",            "RFE_CE_VCO") \
    LINE(29, RFE_3659_CE_MIXER,            "RFE_CE_MIXER",          "RFE_CE_MIXER") \
    LINE(30, RFE_3659_MIX_VCO_MOSI,        "RFE_MOSI_VCO_MIXER",    "RFE_MOSI_VCO_MIXER") \
    LINE(31, RFE_3659_MIX_VCO_CLK,         "RFE_CLK_VCO_MIXER",     "RFE_CLK_VCO_MIXER") \
    LINE(32, RFE_3659_CS_VCO,              "RFE_CS_VCO",            "RFE_CS_VCO") \
    LINE(34, RFE_3659_CS_MIX_1_4,          "RFE_CS_MIX_1_4",        "RFE_CS_MIX_1_4") \
    LINE(35, RFE_3659_CS_MIX_5_8,          "RFE_CS_MIX_5_8",        "RFE_CS_MIX_5_8") \
    LINE(36, RFE_3659_CS_MIX_9_12,         "RFE_CS_MIX_9_12",       "RFE_CS_MIX_9_12") \
    LINE(37, RFE_3659_CS_MIX_13_16,        "RFE_CS_MIX_13_16",      "RFE_CS_MIX_13_16") \
    LINE(38, RFE_3659_CS_MIX_17_20,        "RFE_CS_MIX_17_20",      "RFE_CS_MIX_17_20") \
    LINE(39, RFE_3659_CS_MIX_21_24,        "RFE_CS_MIX_21_24",      "RFE_CS_MIX_21_24") \
    LINE(40, RFE_3659_CS_MIX_25_28,        "RFE_CS_MIX_25_28",      "RFE_CS_MIX_25_28") \
    LINE(41, RFE_3659_CS_MIX_29_32,        "RFE_CS_MIX_29_32",      "RFE_CS_MIX_29_32") \
    LINE(42, DS_3659_DEBUG_IO1,            "DSP_3659_DEBUG_IO1",    "DSP_3659_DEBUG_IO1") \
    LINE(43, DS_3659_DEBUG_IO2,            "DSP_3659_DEBUG_IO2",    "DSP_3659_DEBUG_IO2") \
    LINE(44, DS_3659_DEBUG_IO3,            "DSP_3659_DEBUG_IO3",    "DSP_3659_DEBUG_IO3") \
    LINE(45, DS_3659_DEBUG_IO4,            "DSP_3659_DEBUG_IO4",    "DSP_3659_DEBUG_IO4") \
    LINE(46, MB_3659_ExternSyncEnable,     "MB_EXTERN_SYNC_EN",     "MB_3659_EXTERN_SYNC_EN") \
    LINE(49, paAlwaysOn,                   "RFE_3659_PA_ALWAYS_ON", "RFE_3659_PA_ALWAYS_ON") \
    LINE(48, nfAlwaysOn,                   "RFE_3659_NF_ALWAYS_ON", "RFE_3659_NF_ALWAYS_ON")
// clang-format on

// The slots of the check boxes.
#define LINE_SLOT(number, box, name, readName)                                                                         \
    void on_checkBox_##box##_clicked(bool on) { switchLine(number, name, on); }
