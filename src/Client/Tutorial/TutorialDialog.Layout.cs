/*
 * Builds the dialog's objects and places them in one of two ways: Stand puts a large figure and a
 * plate in a lower corner, Peek puts a head on a strip at the top. Both place the same objects, so
 * each has to set again whatever the other changes. Both end their placing of plate and figure
 * with SetRest, which works out the shown and hidden positions and leaves the two hidden.
 * TakePlace chooses between them and must be followed by AnimateShow, or nothing slides into view.
 */
using Client.Tutorial.Modules;
using Client.Widgets;
using Engine.Interface;

namespace Client.Tutorial;

public sealed partial class TutorialDialog
{
    private const float FigureSize = 480, FigureSunk = 50, PlateHeight = 170, PlateFromSide = 470, PlateFromBottom = 16;
    private const float StripHeight = 112, StripWidth = 1240, StripFromTop = 6, HeadWidth = 124, HeadFigure = 250;

    /// <summary>Makes the dialog for the left or for the right corner.</summary>
    public static TutorialDialog Create(Spot parent, bool isRight)
    {
        var holder = Part.Box(parent, isRight ? "right speaker" : "left speaker").Filling();
        var all = Part.Box(holder, "Parent").Filling().Hidden();
        var dialog = new TutorialDialog { Parent = all.Object };
        dialog.HiddenFullScreenBtn = Part.Add<Touchable>(all, "anywhere").Filling().Object.Add<Button>();
        dialog.HiddenFullScreenBtn.Clicked.Bind(dialog.DialogTap);

        dialog.TextRectTransform = Part.Box(all, "words");
        dialog.CharacterRectTransform = Part.Add<RectMask>(all, "figure").Get<UiRect>()!;
        dialog.CharacterParent = dialog.CharacterRectTransform.Object;
        // Stand places the panel, the words and the skip key, so AddPlate has to make them first.
        dialog.AddPlate();
        dialog.Stand(isRight, Dialog.DialogWidth.Long);
        // The component sits on the holder and not on Parent, which is switched off whenever
        // nobody speaks.
        return holder.Object.Add(dialog);
    }

    /// <summary>Beside an open window only the head shows, on a strip above it: whoever explains a window must not cover it.</summary>
    private void TakePlace(Dialog.DialogWidth width)
    {
        (_isStrip, _width) = (IsBesideWindow, width);
        if (_isStrip) Peek(Frame.Shown.Any(static frame => frame.Kind == FrameKind.Side) ? Frame.SideRoom : 0);
        else Stand(_isRightDialog, width);
    }

    private void Stand(bool isRight, Dialog.DialogWidth width)
    {
        var corner = isRight ? Alignment.LowerRight : Alignment.LowerLeft;
        TextRectTransform.At(corner, PlateFromSide, PlateFromBottom, isRight ? 1140 : 1240, PlateHeight);
        CharacterRectTransform.At(corner, 16, -FigureSunk, FigureSize, FigureSize);
        // The plate goes down by 266, from 16 to -250, which puts its top at -80 and takes along
        // the skip key that sticks out 30 above it. The figure goes down by 430, from -50 to -480,
        // its full height.
        SetRest(new(0, -PlateHeight - 80 - PlateFromBottom), new(0, FigureSunk - FigureSize));

        // The right plate is 100 narrower, so its inset is 100 less and the panel comes out
        // equally wide on both sides: Long gives 1240 - 120 = 1120 and 1140 - 20 = 1120. An
        // unlisted width gives 1240 on both, as the right panel then reaches 100 beyond its plate.
        var inset = width switch { Dialog.DialogWidth.Long => 120, Dialog.DialogWidth.Medium => 420, Dialog.DialogWidth.Short => 474, _ => 0 };
        TextRectPanel.Filling(isRight ? inset - 100 : 0, isRight ? 0 : inset);
        TutorialTextObject.Filling(44, 44, 16, 34);
        SkippableButton.At(Alignment.UpperRight, 20, -30, 190, 46);
    }

    /// <summary>
    /// Centres the strip in the room that a side window leaves free, hence the shift by half of
    /// takenRight.
    /// </summary>
    private void Peek(float takenRight)
    {
        var width = MathF.Min(StripWidth, 1920 - takenRight - 32);
        TextRectTransform.At(Alignment.UpperCenter, -takenRight / 2, StripFromTop, width, StripHeight);
        // Puts the head 14 inside the strip's left end. With nothing taken the strip is 1240 wide
        // and begins at -620; the head's centre is at -558 + 14 = -544, so its left edge is at
        // -606.
        CharacterRectTransform.At(Alignment.UpperCenter, (HeadWidth - width - takenRight) / 2 + 14, StripFromTop + 5, HeadWidth, StripHeight - 10);
        SetRest(new(0, StripHeight + 20), new(0, StripHeight + 20));

        TextRectPanel.Filling();
        TutorialTextObject.Filling(HeadWidth + 34, 230, 8, 8);
        SkippableButton.At(Alignment.UpperRight, 20, 12, 190, 46);
    }

    /// <summary>They are hidden that far from where they stand now.</summary>
    private void SetRest(Vector2 textWay, Vector2 figureWay)
    {
        (TextShowPos, CharacterShowPos) = (TextRectTransform.AnchoredPosition, CharacterRectTransform.AnchoredPosition);
        // Reads the positions just set by At, so it has to come after them. The two objects are
        // left at their hidden places.
        TextRectTransform.AnchoredPosition = TextHidePos = TextShowPos + textWay;
        CharacterRectTransform.AnchoredPosition = CharacterHidePos = CharacterShowPos + figureWay;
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
