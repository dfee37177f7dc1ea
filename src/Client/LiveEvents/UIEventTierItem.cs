/*
 * Shows one tier of the ranking as a card and reports the taps on it. Create builds the widgets,
 * SetData fills them for a tier and stores the two actions, and UpdateSelection and SetGlow change
 * the look afterwards, independently of each other. Before SetData a tap finds no actions to run.
 */
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.LiveEvents;

namespace Client.LiveEvents;

/// <summary>A tier of the ranking: the share of the best that it takes, and the tickets that it pays.</summary>
public sealed class UIEventTierItem : Component
{
    public Image Background = null!, Icon = null!, Shine = null!, Glow = null!, KeyFace = null!;
    public Label NameText = null!, TopPercentText = null!, TicketsValueText = null!;
    public TicketDance TicketsImage = null!;
    public Ribbon YouElement = null!;

    private Action? _tapAction, _focusAction;
    private bool _isSelected;

    public int Tier { get; private set; }

    public static UIEventTierItem Create(Spot column)
    {
        var paper = Part.Plate(column, "card").Sized(400, 100).Stretching(1, 1);
        var stage = Part.Panel(paper, "plate/pale").Along(Edge.Left, 6, 100, 6, 6);
        var item = new UIEventTierItem
        {
            Background = paper,
            Shine = Part.Picture(stage, "rays").Centered(110, 110).Tinted(Palette.Of(Tone.Gold)).Turning(20),
            Icon = Part.Slot(stage).Inset(8),
        };
        // The insets keep the lines clear of both sides: the stage ends at 6 + 100 = 106, which
        // leaves 14, and the tickets take 10 + 104 = 114, which leaves 4.
        var lines = Part.Column(paper, "lines", 0, Alignment.MiddleLeft).Filling(120, 118);
        (item.NameText, item.TopPercentText) = (TextStyle.Heading.Write(lines), TextStyle.Caption.Write(lines));
        item.AddTickets(Part.Box(paper, "tickets").Along(Edge.Right, 10, 104));
        item.YouElement = Ribbon.Create(paper, Tone.Gold, "General/YOU_TEXT").Hidden();
        paper.Clickable(item.OnTap, growth: 0.015f);
        return paper.Object.Add(item);
    }

    public void SetData(int tier, Action tapAction, Action focusAction, bool doShine)
    {
        (Tier, _tapAction, _focusAction) = (tier, tapAction, focusAction);
        // Tiers count from 1 and the lists from 0, so tier 1 reads entry 0. The rules and the
        // icons must keep the same order, as both are read with this index.
        var info = EventParameters.Current.EventTiers[tier - 1];
        Icon.Sprite = ObjectParams.Current.EventTiers[tier - 1].Icon;
        Shine.SetActive(doShine);
        NameText.Say(info.Localization);
        // Portion is a fraction, shown in whole percent: 0.05 becomes 5, and anything below half a
        // percent would show as 0.
        TopPercentText.Say(Term.Of("Event/RANKING_TOP_PARAM_0", $"{info.Portion * 100:0}"));
        TicketsValueText.Text = $"+{info.Tickets}";
        TicketsImage.Get<Image>()!.Sprite = EventTickets.GetPicture(info.Tickets);
    }

    public void OnTap()
    {
        // The order matters: if this action selects the card through UpdateSelection, the check
        // below sees that and leaves the focus action out.
        _tapAction?.Invoke();
        if (!_isSelected) _focusAction?.Invoke();
        AnalyticsManager.EventLeaderboardTierClicked(Tier);
    }

    public void UpdateSelection(bool selected) => (_isSelected, Background.Sprite) = (selected, new(selected ? "plate/chosen" : "plate/card"));

    /// <summary>Its tickets wait to be collected.</summary>
    public void SetGlow(bool isOn)
    {
        Glow.SetActive(isOn);
        // It only looks like a key. Taps go to the whole card, which Create makes clickable, so
        // they work the same without the glow.
        KeyFace.SetActive(isOn);
        TicketsImage.IsOn = isOn;
        // The edge stays on the label until it is taken off, so the other branch has to reset both
        // colour and width.
        if (isOn) TicketsValueText.Edged(Tone.Green);
        else (TicketsValueText.Color, TicketsValueText.EdgeWidth) = (Palette.Ink, 0);
    }

    private void AddTickets(Spot room)
    {
        Glow = Part.Picture(room, "rays").At(Alignment.MiddleCenter, 0, -16, 170, 170).Tinted(Palette.Of(Tone.Gold)).Turning(14).Hidden();
        TicketsImage = Part.Slot(room).At(Alignment.MiddleCenter, 0, -19, 68, 68).Object.Add<TicketDance>();
        KeyFace = Part.Panel(room, "key/green").Across(Edge.Bottom, 7, 38).Hidden();
        TicketsValueText = TextStyle.Heading.Write(room, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 10, 36);
    }
}
