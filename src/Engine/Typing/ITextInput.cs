namespace Engine.Typing;

/// <summary>Gets what is typed while its object is the selected one.</summary>
public interface ITextInput
{
    void OnText(string text);
    void OnKey(KeyPress press);

    /// <summary>Characters that are still being composed; empty when done or given up.</summary>
    void OnComposing(string text);
}
