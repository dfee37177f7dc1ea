/*
 * Names the shared palette of the counters; designs store these keys, and ResourceUIColors holds
 * the actual colours.
 */
namespace Simulation.Catalog.Designs;

public enum ResourceUIColorTypes
{
    None,
    FillerBackground,
    WhiteBasic,
    WhiteBasic75Alpha,
    FuelPurple,
    FuelPurpleFaded,
    CoinYellow,
    CoinYellowFaded,
    NoteGreen,
    NoteGreenFaded,
    DriverBlue,
    DriverBlueFaded,
    TokenTurquoise,
    TokenTurquoiseFaded,
}
