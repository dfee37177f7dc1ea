namespace Client.Interface.Controls;

/// <summary>A feature that opens at a level of the company.</summary>
public interface IRestrictedUIElement
{
    bool IsRestricted { get; }
    int AllowedLevel { get; }

    /// <summary>As the player reads it.</summary>
    string RestrictedName { get; }
}
