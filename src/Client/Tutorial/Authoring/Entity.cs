namespace Client.Tutorial.Authoring;

/// <summary>Something that an author can name in a module.</summary>
public partial class Entity
{
    public string ID = "";

    /// <summary>-1 for what no step creates.</summary>
    public int StepCreated = -1;

    public override string ToString() => ID;
    public string ToString(bool includeID) => includeID ? $"{this} ({ID})" : ToString();
}
