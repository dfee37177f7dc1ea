using Client.Widgets;
using Engine.Interface;

namespace Client.Tutorial;

public sealed partial class TutorialDialog
{
    private const float FigureSize = 480, FigureSunk = 50, PlateHeight = 170, PlateFromSide = 470, PlateFromBottom = 16;

    /// <summary>For the left or for the right corner.</summary>
    public static TutorialDialog Create(Spot parent, bool isRight)
    {
        var holder = Part.Box(parent, isRight ? "right speaker" : "left speaker").Filling();
        var all = Part.Box(holder, "Parent").Filling().Hidden();
        var dialog = new TutorialDialog { Parent = all.Object };
        dialog.HiddenFullScreenBtn = Part.Add<Touchable>(all, "anywhere").Filling().Object.Add<Button>();
        dialog.HiddenFullScreenBtn.Clicked.Bind(dialog.DialogTap);

        var corner = isRight ? Alignment.LowerRight : Alignment.LowerLeft;
        dialog.TextRectTransform = Part.Box(all, "words").At(corner, PlateFromSide, PlateFromBottom, isRight ? 1140 : 1240, PlateHeight);
        dialog.CharacterRectTransform = Part.Box(all, "figure").At(corner, 16, -FigureSunk, FigureSize, FigureSize);
        dialog.CharacterParent = dialog.CharacterRectTransform.Object;
        (dialog.TextShowPos, dialog.CharacterShowPos) = (dialog.TextRectTransform.AnchoredPosition, dialog.CharacterRectTransform.AnchoredPosition);
        dialog.TextRectTransform.AnchoredPosition = dialog.TextHidePos = dialog.TextShowPos with { Y = -PlateHeight - 80 };
        dialog.CharacterRectTransform.AnchoredPosition = dialog.CharacterHidePos = dialog.CharacterShowPos with { Y = -FigureSize };
        dialog.AddPlate();
        return holder.Object.Add(dialog);
    }

    private void AddPlate()
    {
        TextBackgroundImage = Part.Plate(TextRectTransform, "speech").Filling();
        TextRectPanel = TextBackgroundImage.Rect;
        BackgroundButton = TextRectPanel.Object.Add<Button>();
        BackgroundButton.Clicked.Bind(TapPlate);
        TutorialTextObject = (TextStyle.Body with { Size = 26 }).WriteLines(TextRectPanel, alignment: Alignment.MiddleLeft).Filling(44, 44, 16, 34);

        var hint = TextStyle.Small.Write(TextRectPanel, "Dialogs/CLICK_TO_GO_ON", Alignment.MiddleRight).At(Alignment.LowerRight, 66, 12, 360, 26);
        var arrow = Part.Picture(TextRectPanel, "solid/ChevronDoubleDown/green").At(Alignment.LowerRight, 24, 10, 36, 36);
        arrow.Object.Add<Hopping>();
        (TextHintObject, TextArrowObject) = (hint.Hidden().Object, arrow.Hidden().Object);
        SkippableButton = Key.Create(TextRectPanel, Tone.Grey, "General/TUTORIAL_SKIP_TEXT")
            .At(Alignment.UpperRight, 20, -30, 190, 46).Calling(SkipTutorial).Hidden().Button;
    }
}
