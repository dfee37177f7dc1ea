namespace Engine.Scenes;

/// <summary>A moment that comes to components again and again.</summary>
internal enum StepMoment
{
    FixedStep,
    Frame,
    AfterWorld,
    Paused,
    Focus,
}
