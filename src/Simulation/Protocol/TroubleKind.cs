namespace Simulation.Protocol;

/// <summary>Why a server can't do its work.</summary>
public enum TroubleKind { UnreadableSave, Unsaved, FolderRefuses, FolderInUse, DamagedData, PortInUse, NoRoom, NoInstallation, NoServer, LostSociety }
