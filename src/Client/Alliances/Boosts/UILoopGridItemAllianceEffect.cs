/*
 * Draws one tile in the grid of an effect page. Create builds it, and one of the SetItemData
 * overloads fills it: the stage first, then ShowLevels, which may turn the stage grey, and last
 * ShowSelection. The item is stored before the selection is tested, since that test compares it
 * with the selection of the page in the panel. A page fills its tiles again when it redraws, and
 * so the chosen plate follows the selection.
 */
using Client.Interface.ContextMenus;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;

namespace Client.Alliances.Boosts;

/// <summary>A booster or a perk among the others: its picture, its name, and how many of its levels the alliance has.</summary>
public sealed class UILoopGridItemAllianceEffect : Component
{
    private const float WidestBar = 186;

    public Image Paper = null!;
    public StagePicture Stage = null!;
    public Label NameText = null!;
    public Button SelectButton = null!;
    public SceneObject LockObject = null!;
    public LevelMark UnlockLevel = null!;
    public Slider LevelSlider = null!;
    public Label LevelText = null!;

    /// <summary>
    /// An overload of SetItemData sets its own field and leaves the other as it was, so a tile
    /// should serve one kind only.
    /// </summary>
    private IAllianceBooster? _booster;
    private IAlliancePerk? _perk;

    /// <summary>
    /// The null test matters while the page has no selection: a tile without a booster would
    /// otherwise count as selected.
    /// </summary>
    public bool IsBoosterSelected => _booster is not null && _booster == UIAlliancesPanel.Instance.BoostersView.SelectedBooster;
    public bool IsPerkSelected => _perk is not null && _perk == UIAlliancesPanel.Instance.PerksView.SelectedPerk;

    public static UILoopGridItemAllianceEffect Create(Spot parent)
    {
        var paper = Part.Plate(parent, "card").Sized(222, 290);
        var stage = StagePicture.Create(paper, Tone.Blue, zoom: 0.86f).Across(Edge.Top, 6, 178, 6, 6);
        // Holds the padlock and the star with the unlock level, so hiding this row hides both.
        var padlock = Part.Row(paper, "lock", 0, Alignment.MiddleRight).At(Alignment.UpperRight, 10, 10, 90, 52);
        Part.Picture(padlock, "solid/Lock/navy").Sized(36, 36);
        var levels = Bar.Create(paper, Tone.Gold, out var levelText).At(Alignment.LowerCenter, 0, 14, WidestBar, 24);
        return paper.Object.Add(new UILoopGridItemAllianceEffect
        {
            Paper = paper,
            Stage = stage,
            LockObject = padlock.Object,
            UnlockLevel = LevelMark.Star(padlock, 52, hasRim: true),
            NameText = TextStyle.Value.WriteLines(paper, alignment: Alignment.MiddleCenter).Across(Edge.Top, 188, 60, 10, 10),
            LevelSlider = levels,
            LevelText = levelText,
            SelectButton = paper.Clickable(),
        });
    }

    public void SetItemData(IAllianceBooster booster, Action onSelect)
    {
        _booster = booster;
        var kind = booster.BoosterBaseInfo;
        // Green marks a running booster, as on the card of the page.
        Stage.Show(booster.GetSprite(), booster.IsActive ? Tone.Green : Tone.Blue);
        ShowLevels(kind.NameLocalization, booster.Level, booster.LevelCap, kind.UnlockLevel);
        ShowSelection(IsBoosterSelected, onSelect);
    }

    public void SetItemData(IAlliancePerk perk, Action onSelect)
    {
        _perk = perk;
        var kind = perk.PerkBaseInfo;
        Stage.Show(perk.GetSprite(), Tone.Teal);
        ShowLevels(kind.NameLocalization, perk.Level, perk.LevelCap, kind.UnlockLevel);
        ShowSelection(IsPerkSelected, onSelect);
    }

    private void ShowLevels(string name, int level, int levelCap, int unlockLevel)
    {
        NameText.Text = Term.Of(name, level > 0 ? level : "").Text.Trim();
        // The share of the levels owned: 2 of 5 fill 0.4 of the bar. The cast keeps the fraction,
        // which integer division would drop, and a cap of 0 gives an empty bar instead of a
        // division by zero.
        LevelSlider.Value = levelCap > 0 ? (float)level / levelCap : 0;
        // The inner term makes one phrase of the level and the cap, which then fills the single
        // place in the outer one.
        LevelText.Text = Term.Of("General/LEVEL_VALUE_TEXT_PARAM_0", Term.Of("Utility/OUT_OF_PARAMS_01", level, levelCap).Text).Text;

        // Without a client alliance the left side is null and the comparison false, so no lock is
        // shown.
        var isLocked = AllianceData.Client?.LevelInfo.Level < unlockLevel;
        LockObject.SetActive(isLocked);
        UnlockLevel.Level = unlockLevel;
        // Has to follow Stage.Show, which sets the tone by kind and state; grey then replaces it.
        if (isLocked) Stage.Tone = Tone.Grey;
    }

    private void ShowSelection(bool isSelected, Action onSelect)
    {
        Paper.Sprite = new(isSelected ? "plate/chosen" : "plate/card");
        UIContextMenuBase.ActionToButton(SelectButton, onSelect);
    }
}
