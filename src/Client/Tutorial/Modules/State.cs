namespace Client.Tutorial.Modules;

/// <summary>The switches of the game that a step turns.</summary>
public sealed class State : StepComponent
{
    public List<Data> Datas = [];

    public sealed class Data
    {
        public string? ActionID;

        /// <summary>Numbers, texts and truth values, in the order of the action's parameters.</summary>
        public object?[] Params = [];
    }
}
