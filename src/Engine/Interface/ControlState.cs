namespace Engine.Interface;

/// <summary>How a control looks at the moment.</summary>
public enum ControlState
{
    Rest,

    /// <summary>A mouse is over it.</summary>
    Over,

    /// <summary>Held down, with the pointer still over it.</summary>
    Pressed,

    /// <summary>The control doesn't work now.</summary>
    Off,
}
