namespace Engine.Interface;

/// <summary>Keeps the text that was copied last, in this program or another.</summary>
public interface IClipboard
{
    string Text { get; set; }
}
