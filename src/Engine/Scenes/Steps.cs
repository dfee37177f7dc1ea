using Engine.Logs;

namespace Engine.Scenes;

/// <summary>Lists which components get which step of a frame. Only types that override a moment stand in its list.</summary>
internal static class Steps
{
    private static readonly StepList[] Lists =
    [
        new(StepMoment.FixedStep, static c => c.OnFixedStep()),
        new(StepMoment.Frame, static c => c.OnFrame()),
        new(StepMoment.AfterWorld, static c => c.OnAfterWorld()),
        new(StepMoment.Paused, static c => c.OnPaused(_flag)),
        new(StepMoment.Focus, static c => c.OnFocus(_flag)),
    ];

    private static readonly List<Component> Starting = [];

    private static bool _flag;

    public static void Add(Component component)
    {
        foreach (var moment in component.Kind.Steps) Lists[(int)moment].Add(component);
        if (component.Kind.NeedsStart && !component.IsStarted) Starting.Add(component);
    }

    public static void Remove(Component component)
    {
        foreach (var moment in component.Kind.Steps) Lists[(int)moment].Remove(component);
    }

    /// <summary>Also those that the start of others brings to life.</summary>
    public static void Start()
    {
        for (var i = 0; i < Starting.Count; i++)
        {
            var component = Starting[i];
            if (!component.IsOn || component.IsStarted) continue;
            component.IsStarted = true;
            try
            {
                component.OnStart();
                // its first word on pauses, so that from now on they alternate
                if (component.IsOn) component.OnPaused(false);
            }
            catch (Exception e) { Log.Exception(e, component); }
        }
        Starting.Clear();
    }

    public static void Run(StepMoment moment) => Lists[(int)moment].Run();

    public static void Run(StepMoment moment, bool flag)
    {
        _flag = flag;
        Run(moment);
    }
}
