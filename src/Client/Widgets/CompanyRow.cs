using System.Globalization;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A company or an alliance in a list: rank, logo, level, name over a second line, and a value at the right.</summary>
public sealed class CompanyRow : Component
{
    public const float Height = 72;

    private const float LogoSize = 56;

    private static readonly Tone[] Medals = [Tone.Gold, Tone.Grey, Tone.Orange];

    public Image Paper = null!;
    public Image Medal = null!;
    public Label Rank = null!;

    /// <summary>The ring round a company's logo. An alliance has an emblem in place of both.</summary>
    [Optional] public Image? Border;
    [Optional] public UICompanyLogoElement? Logo;
    [Optional] public Emblem? Emblem;
    public LevelMark Level = null!;
    public Label Name = null!;
    public Label Second = null!;
    public Ribbon You = null!;

    /// <summary>Left of the value, for tags, medals and keys.</summary>
    public RowLayout Extra = null!;
    public Label Value = null!;

    public bool IsOwn
    {
        set
        {
            Paper.Sprite = new(value ? "plate/chosen" : "plate/card");
            You.SetActive(value);
        }
    }

    public void Show(string name, int level, string second, string value)
    {
        (Name.Text, Level.Level, Second.Text, Value.Text) = (name, level, second, value);
        Second.SetActive(second.Length > 0);
    }

    /// <summary>The first three get a medal. A row that is never given a rank leaves no room for one.</summary>
    public void ShowRank(int rank)
    {
        Rank.Object.Parent!.SetActive(true);
        Rank.Text = rank.ToString(CultureInfo.InvariantCulture);
        var hasMedal = rank >= 1 && rank <= Medals.Length;
        Medal.SetActive(hasMedal);
        if (hasMedal) Medal.Sprite = new($"knob/{Medals[rank - 1]}");
        if (hasMedal) Rank.Edged(Medals[rank - 1]);
        else (Rank.Color, Rank.EdgeWidth) = (Palette.SoftInk, 0);
    }

    public static CompanyRow Create(Spot parent) => Create(parent, isAlliance: false);

    public static CompanyRow CreateForAlliance(Spot parent) => Create(parent, isAlliance: true);

    private static CompanyRow Create(Spot parent, bool isAlliance)
    {
        var paper = Part.Plate(parent, "card").Across(Edge.Top, 0, Height, ListFrame.ShadowRoom, ListFrame.ShadowRoom);
        var line = Part.Row(paper, "line", 10).Filling(12, 20);
        var row = new CompanyRow { Paper = paper };
        var rank = Part.Box(line, "rank").Sized(56, 44).Hidden();
        row.Medal = Part.Picture(rank, "knob/gold").Centered(42, 42).Hidden();
        row.Rank = TextStyle.Value.Write(rank, alignment: Alignment.MiddleCenter).Filling();

        if (isAlliance) row.Emblem = Emblem.Create(line).Sized(LogoSize, LogoSize);
        else row.Border = Part.Picture(line, "round").Sized(LogoSize, LogoSize);
        if (row.Border is not null) row.Logo = UICompanyLogoElement.Create(row.Border).Inset(3);
        row.Level = isAlliance ? LevelMark.Star(line, 46) : LevelMark.Shield(line, 46);
        row.AddWords(line);
        return paper.Object.Add(row);
    }

    private void AddWords(RowLayout line)
    {
        // A long name ends in dots, and takes no room from the value.
        var lines = Part.Column(line, "lines", -2, Alignment.MiddleLeft).Wide(0).Stretching();
        Name = TextStyle.Value.Write(lines).ForPlayerText();
        Second = TextStyle.Small.Write(lines).ForPlayerText();
        You = Ribbon.Create(line, Tone.Gold, "Widgets/YOU").High(29).Hidden();
        You.Get<LayoutElement>()!.IsFree = false;
        Extra = Part.Row(line, "extra", 8);
        Value = TextStyle.Heading.Write(line, alignment: Alignment.MiddleRight);
    }
}
