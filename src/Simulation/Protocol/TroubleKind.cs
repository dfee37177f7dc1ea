namespace Simulation.Protocol;

/// <summary>Why a server can't do its work.</summary>
public enum TroubleKind
{
    UnreadableSave, Unsaved, FolderRefuses, FolderInUse, DamagedData, PortInUse, NoRoom, NoInstallation, NoServer, LostSociety,

    /// <summary>Than the game that asks.</summary>
    OlderServer,

    /// <summary>Than that of the game that asks, whichever is newer.</summary>
    OtherBuild,

    /// <summary>It ends now, so that the game can start its own.</summary>
    MakesWay,
}
