/*
 * Logs the steps from loading to departure as they are reported, each through a flag of its own
 * that IsFirst checks and sets. The flags live only in this object, so a new one would log the
 * steps again.
 */
namespace Simulation.Harbour;

/// <summary>How the ship is made ready. Each thing is worth a line only the first time.</summary>
public sealed class PreVoyageLog(ShipData shipData) : VoyageLogStatusBase(shipData)
{
    private bool _hasStartedLoading;
    private bool _hasFinishedLoading;
    private bool _hasRefuelled;
    private bool _hasStarted;

    public void LoadingStarted()
    {
        if (IsFirst(ref _hasStartedLoading)) CreateServerMessage("PRE_VOYAGE_LOAD_TRANSPORTABLES");
    }

    public void LoadingFinished()
    {
        if (!IsFirst(ref _hasFinishedLoading)) return;
        CreateServerMessage("PRE_VOAYGE_LOADING_DONE");
        // Sits behind the same flag, so the need for fuel is judged only once, when loading first
        // ends.
        if (ShipData.IsFuelRequired) CreateServerMessage("PRE_VOAYGE_REFUEL_WAIT");
    }

    public void Refuelled()
    {
        if (IsFirst(ref _hasRefuelled)) CreateServerMessage("PRE_VOAYGE_REFUEL_DONE");
    }

    public void VoyageStarted()
    {
        if (IsFirst(ref _hasStarted)) CreateServerMessage("VOAYGE_START_01");
    }

    private static bool IsFirst(ref bool wasSeen)
    {
        var isFirst = !wasSeen;
        wasSeen = true;
        return isFirst;
    }
}
