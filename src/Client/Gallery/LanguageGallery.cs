/*
 * Shows numbers, times, names and sentences in four columns under a row of language tabs. For the
 * first three columns Add stores each label together with a function that writes its text, and
 * Refresh runs these functions again whenever Texts.Changed is raised. A tab only sets
 * Texts.Language. Open must set Parameters.Current before Build, because the columns read
 * vehicles, goods and facilities from it.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Gallery;

/// <summary>Numbers, prices, times, names and sentences in every language: a tab switches all of them at once.</summary>
public sealed class LanguageGallery : Component
{
    private static readonly long[] Numbers = [0, 950, 12_500, 999_999, 1_234_567, 98_765_432_100, 1_200_000_000_000];
    /// <summary>
    /// They cover different leading units: 45 s, 12 min 30 s, 1 h 30 min, 1 day 2 h 3 min 4 s, and
    /// 21 days.
    /// </summary>
    private static readonly int[] Durations = [45, 750, 5_400, 93_784, 1_814_400]; // seconds

    private static readonly string[] Sentences =
    [
        "Tips/TIP_01", "Tips/TIP_05", "Event/EVENT_INFO_1", "Survey/QUESTION", "Wrecks/START_2", "Alliance/ALLIANCE_APPLICATION_LIST_FULL_TOOLTIP_TEXT",
        "Tips/TIP_06", "Wrecks/START_1", "Survey/THANKS",
    ];

    private readonly List<(Label Label, Func<string> Write)> _texts = [];
    /// <summary>
    /// Kept so that Refresh can compare the language behind a tab with the current one and mark the
    /// match.
    /// </summary>
    private readonly List<(Tab Tab, string Language)> _tabs = [];

    [Preview("texts")]
    public static void Open()
    {
        Sample.Backdrop();
        Parameters.Current = Parameters.GetFromJsonAsset();
        var canvas = Canvases.For(ScreenOrder.Dialogs);
        canvas.Add<LanguageGallery>().Build();
    }

    /// <summary>
    /// Texts outlives this component. Without this step its Changed would keep the gallery alive
    /// and go on calling Refresh for labels that are gone.
    /// </summary>
    protected override void OnDestroyed() => Texts.Changed -= Refresh;

    private void Build()
    {
        var row = Part.Row(this, "tabs", 10).At(Alignment.UpperLeft, 24, 18, 900, 48);
        foreach (var language in Texts.Languages)
        {
            var tab = Tab.Create(row, language.Name, "Translate");
            tab.Clicked.Add(() => Texts.Language = language.Name);
            _tabs.Add((tab, language.Name));
        }

        var paper = Part.Plate(this, "dialog").Filling(24, 24, 94, 24);
        AddNumbers(Column(paper, "numbers", 34, 420));
        AddTimes(Column(paper, "times", 474, 420));
        AddNames(Column(paper, "names", 914, 400));
        AddSentences(Column(paper, "sentences", 1334, 500));
        Texts.Changed += Refresh;
        // The labels are made without text and the tabs unmarked, so this first run fills them
        // before any language change.
        Refresh();
    }

    private static ColumnLayout Column(Spot paper, string name, float left, float width) =>
        Part.Column(paper, name, 12).At(Alignment.UpperLeft, left, 30, width, 860);

    private void AddNumbers(ColumnLayout column)
    {
        // Each turn of a foreach has its own variable, so the stored functions keep their own
        // number when Refresh calls them later.
        foreach (var number in Numbers) AddPair(column, () => LocalizationHelper.FormatLong(number), () => LocalizationHelper.FormatBigLong(number));
        AddPair(column, () => LocalizationHelper.GetPriceWithIcon(Price.NewCoinPrice(12_500)), () => LocalizationHelper.GetPriceWithIcon(Price.NewNotePrice(240)));
    }

    private void AddTimes(ColumnLayout column)
    {
        foreach (var time in Durations.Select(seconds => QelTimespan.FromSeconds(seconds)))
        {
            AddPair(column, () => time.ToStringLocalizedReadable(), () => time.ToStringLocalizedReadableLong());
            AddPair(column, () => time.ToStringLocalizedReadableShortPartial(), () => time.ToStringLocalizedReadableLongWithFraction());
        }
        for (var i = 0; i < 7; i++)
        {
            // Day and month rise together from 1 January, a Tuesday, to 7 July 2030, which gives
            // seven months in a row. The variable is declared inside the loop, so each stored
            // function keeps its own day.
            var day = new DateTimeOffset(2030, i + 1, i + 1, 0, 0, 0, TimeSpan.Zero);
            AddPair(column, () => LocalizationHelper.GetWeekDayName((int)day.DayOfWeek), () => LocalizationHelper.GetMonthName(day));
        }
    }

    private void AddNames(ColumnLayout column)
    {
        // Zip pairs the two collections by position and ends with the shorter one, so there may be
        // fewer than twelve pairs; the good and the facility in a pair need not belong together.
        foreach (var (good, facility) in Parameters.Current.TransportableInfos.Values.Zip(Parameters.Current.FacilityInfos.Values).Take(12))
            AddPair(column, () => LocalizationHelper.GetLocalizedName(good), () => LocalizationHelper.GetLocalizedName(facility));
        foreach (var vehicle in Parameters.Current.VehicleInfos.Values.Take(8)) Add(column, () => LocalizationHelper.GetLocalizedName(vehicle));
    }

    /// <summary>These translate themselves.</summary>
    private static void AddSentences(ColumnLayout column)
    {
        // These labels get the key itself and are not put in _texts. Nine of them with gaps take 9
        // * 76 + 8 * 12 = 780 of the column's 860 units.
        foreach (var term in Sentences) TextStyle.Body.WriteLines(column, term).Sized(500, 76);
    }

    private void AddPair(ColumnLayout column, Func<string> write, Func<string> writeOther)
    {
        var row = Part.Row(column, "pair", 10);
        Add(row, write).Sized(200, 26);
        Add(row, writeOther).Sized(200, 26);
    }

    private Label Add(Spot place, Func<string> write)
    {
        var label = TextStyle.Body.Write(place);
        _texts.Add((label, write));
        return label;
    }

    private void Refresh()
    {
        foreach (var (label, write) in _texts) label.Text = write();
        foreach (var (tab, language) in _tabs) tab.IsChosen = language == Texts.Language;
    }
}
