namespace Engine.Scenes;

/// <summary>What comes to components again and again.</summary>
internal enum StepMoment
{
    FixedStep,
    Frame,
    AfterWorld,
    Paused,
    Focus,
}
