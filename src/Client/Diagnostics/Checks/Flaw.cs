namespace Client.Diagnostics.Checks;

/// <summary>The faults that a screen can have.</summary>
[Flags]
public enum Flaw
{
    CutText = 1,
    OverlappingText = 2,
    ShrunkText = 4,
    OutsideWindow = 8,
    EmptyCaption = 16,
    UnfilledPlaceholder = 32,
    MissingTerm = 64,
    MissingPicture = 128,
    DeadControl = 256,
    CoveredControl = 512,
    ForeignDecimal = 1024,
}
