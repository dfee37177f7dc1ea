namespace Engine.Interface;

/// <summary>What was copied last, in this program or another.</summary>
public interface IClipboard
{
    string Text { get; set; }
}
