using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A value between two arrow keys. The screen binds the keys and writes the value.</summary>
public sealed class Stepper : Component
{
    public Key Back = null!;
    public Key On = null!;

    /// <summary>Between the keys; a picture may stand in it instead of the text.</summary>
    public UiRect Middle = null!;
    public Label Value = null!;

    public void Show(string value, bool canGoBack = true, bool canGoOn = true) =>
        (Value.Text, Back.Button.Interactable, On.Button.Interactable) = (value, canGoBack, canGoOn);

    public static Stepper Create(Spot parent, float middleWidth = 150, float keySize = 40)
    {
        var row = Part.Row(parent, "stepper", 8, Alignment.MiddleCenter).Stock().Sized(middleWidth + 2 * keySize + 16, keySize);
        var stepper = new Stepper
        {
            Back = Key.CreateSquare(row, Tone.Blue, "ArrowLeftBold").Sized(keySize, keySize),
            Middle = Part.Box(row, "middle").Sized(middleWidth, keySize),
            On = Key.CreateSquare(row, Tone.Blue, "ArrowRightBold").Sized(keySize, keySize),
        };
        stepper.Value = TextStyle.Value.Write(stepper.Middle, alignment: Alignment.MiddleCenter).Filling();
        return row.Object.Add(stepper);
    }
}
