namespace Client.Interface.Lists;

public abstract class UILoopListDataSourceBase
{
    /// <summary>The rows that the list shows.</summary>
    public abstract int TotalItemCount { get; }

    public abstract void Init();

    /// <summary>Makes the rows anew from the model.</summary>
    public abstract void Update();
}
