namespace Engine.Running;

/// <summary>A call that comes again and again, also while its object is inactive, until it is cancelled or its component destroyed.</summary>
public sealed class Repeating
{
    public bool IsScheduled => false;
    public void Cancel() { }
}
