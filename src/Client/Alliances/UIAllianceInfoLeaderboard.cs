/*
 * Shows an alliance's logo, level and name on a banner with a topic. Create builds one of two
 * forms: with a rank plate, or with a key that opens an explaining tooltip. The fields of the
 * other form stay null, so code that uses them has to allow for that. SetData fills in the
 * alliance, while rank and topic are set by calls of their own.
 */
using Client.Alliances.Editing;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;

namespace Client.Alliances;

/// <summary>An alliance on a banner above the board: the player's own, or the winner of the last season.</summary>
public sealed class UIAllianceInfoLeaderboard : Component
{
    public Label AllianceNameText = null!;
    public Label AllianceLevelText = null!;
    public UIAlliancesLogoElement LogoElement = null!;
    public SceneObject AllianceInfoParent = null!;
    public Label TopicText = null!;
    [Optional] public Label? RankText;
    [Optional] public SceneObject? RankParent;
    [Optional] public Key? InfoButton;

    public void SetData(AllianceData alliance) => SetData(new AllianceInfo(alliance));

    public void SetData(AllianceInfo? alliance)
    {
        // Undoes an earlier ShowElements(false), even when there is no alliance. In that case name
        // and level become empty, because a null level is formatted as no text, and the logo is
        // hidden.
        ShowElements(true);
        (AllianceNameText.Text, AllianceLevelText.Text) = (alliance?.Name ?? "", $"{alliance?.Level}");
        LogoElement.SetActive(alliance is not null);
        LogoElement.SetLogoData(alliance?.Logo);
        if (alliance is null) Logger.LogWarning("Unable to display last season winner - no data available");
    }

    /// <summary>
    /// Does nothing on a banner without a rank plate.
    /// </summary>
    public void SetRank(int rank) => RankText?.Text = $"{rank}";

    public void SetTopic(Term topic) => TopicText.Say(topic);

    /// <summary>
    /// The topic stays visible, since it sits on the ground and not inside AllianceInfoParent.
    /// </summary>
    public void ShowElements(bool show)
    {
        AllianceInfoParent.SetActive(show);
        RankParent?.SetActive(show);
    }

    /// <summary>
    /// Needs the info key, so it works just on a banner created without a rank.
    /// </summary>
    public void InfoButtonPressed() => InfoButton!.Get<UITooltipTarget>()!.ExternalShow();

    /// <param name="parent">Where it goes.</param>
    /// <param name="tone">The tone of its ground.</param>
    /// <param name="hasRank">The own alliance has its rank at the right, the winner a key that explains.</param>
    public static UIAllianceInfoLeaderboard Create(Spot parent, Tone tone, bool hasRank)
    {
        var ground = Part.Panel(parent, $"banner/{tone}").Sized(600, 112);
        // The right margin clears what stands there: the rank plate takes 20 + 96 = 116 of the
        // 130, the key 20 + 52 = 72 of the 84.
        var info = Part.Box(ground, "alliance").Filling(left: 20, right: hasRank ? 130 : 84);
        var banner = ground.Object.Add(new UIAllianceInfoLeaderboard
        {
            AllianceInfoParent = info.Object,
            LogoElement = UIAlliancesLogoElement.Create(info).At(Alignment.MiddleLeft, 0, 0, 88, 88),
            TopicText = TextStyle.Body.Write(ground).Edged(tone).At(Alignment.MiddleLeft, 120, -24, 360, 28),
        });

        // The left margin is the logo's 88 plus a gap of 8.
        var line = Part.Row(info, "line", 8).Filling(left: 96, top: 34);
        banner.AllianceLevelText = LevelMark.Star(line, 48, hasRim: true).Number;
        banner.AllianceNameText = TextStyle.Large.Write(line).Edged(tone).ForPlayerText();
        // Both methods use the banner as parent, so it must already be added to the ground.
        if (hasRank) banner.AddRank();
        else banner.AddInfoButton();
        return banner;
    }

    private void AddRank()
    {
        // Lies outside the alliance's box, which is why ShowElements switches it separately.
        var plate = Part.Plate(this, "counter").At(Alignment.MiddleRight, 20, 0, 96, 60);
        RankText = TextStyle.Large.Write(plate, alignment: Alignment.MiddleCenter).Tinted(Color.White).Filling(10, 10);
        RankParent = plate.Object;
    }

    private void AddInfoButton() => InfoButton = Key.Create(this, Tone.Blue, sign: "Help").At(Alignment.MiddleRight, 20, 0, 52, 50)
        .WithTooltip(new AllianceSeasonWinnerInfoTextProvider()).Calling(InfoButtonPressed);
}
