using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Alliances;

/// <summary>A view of the alliances' dialog: a column with keys below, which says how the dialog looks while it is shown.</summary>
public abstract class AllianceSheet : AlliancePage
{
    private const float SheetWidth = 960, QuestionWidth = 640;

    public Term Title = null!;
    public string Sign = "";
    public bool IsQuestion;

    /// <summary>The alliance's supplies stand in the place of the usual counters.</summary>
    public bool ShowsSupplies;

    /// <summary>Good news under a gold head, which has no red key.</summary>
    public bool IsReward;

    /// <summary>Enter presses it.</summary>
    [Optional] public Key? MainKey;

    [Authored, Optional] private RowLayout? _foot;

    public float Width => IsQuestion ? QuestionWidth : SheetWidth;

    /// <summary>Below all that was built before it is first asked for.</summary>
    protected RowLayout Foot => _foot ??= Part.Row(this, "foot", 14, IsQuestion ? Alignment.MiddleCenter : Alignment.MiddleRight).High(56);

    /// <summary>Adds a hidden sheet, as high as the parts that are built into it.</summary>
    protected static T CreateSheet<T>(Spot parent, T sheet, Term title, string sign, bool isQuestion = false) where T : AllianceSheet
    {
        (sheet.Title, sheet.Sign, sheet.IsQuestion) = (title, sign, isQuestion);
        return Part.Column(parent, typeof(T).Name, Frame.Gap, Alignment.MiddleCenter).StretchingChildren().Hidden().Object.Add(sheet);
    }

    protected Key AddKey(Tone tone, Term? text = null, string sign = "") => Key.Create(Foot, tone, text, sign).Sized(IsQuestion ? 260 : 280, 56);

    protected Key AddMainKey(Term? text = null, string sign = "") => MainKey = AddKey(Tone.Green, text, sign);

    protected Key AddCancelKey() => AddKey(Frame.CancelTone, "General/CANCEL_TEXT").Named("CancelKey").Calling(CloseDialog);

    protected static void CloseDialog() => Dialog.Hide();
}
