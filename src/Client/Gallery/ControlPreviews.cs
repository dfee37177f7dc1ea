/*
 * Sets up pages on which single controls can be tried by hand. Each method marked with Preview
 * starts from OpenPage, directly or through OpenSheet; it opens the canvas, makes the tooltip
 * manager and adds three language keys. The costs, the cargo and the locked feature are samples
 * written here.
 */
using Client.Garage;
using Client.Interface.ContextMenus;
using Client.Interface.Controls;
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Overlays.Buttons;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Gallery;

/// <summary>Tooltips, keys that ask twice, menus, lists, tabs and switches, to be tried by hand in any language.</summary>
internal static class ControlPreviews
{
    private const string Sentence = "General/TOOLTIP_SOFT_CURRENCY_RESOURCE";
    private static readonly string[] Cargo = ["milk", "apples", "cotton", "wood", "steel", "sofa", "grain"];

    /// <summary>Only one is ever open in the game; here each side has a view of its own.</summary>
    [Preview("tooltips")]
    public static void ShowTooltips()
    {
        var page = OpenPage();
        var area = Part.Box(Canvases.For(ScreenOrder.Tooltips), "all sides").Filling();
        foreach (var side in Enum.GetValues<UIPivot>())
        {
            // Taking off a half puts the middle of the page at zero: an anchor of (1, 1) becomes
            // (0.5, 0.5) and, with y turned over, an offset of 360 and -190.
            var (x, y) = UIHelpers.GetAnchor(side) - new Vector2(0.5f, 0.5f);
            var key = Part.Picture(page, "thing/coin").At(Alignment.MiddleCenter, x * 720, -y * 380, 80, 80);
            // This view gets its text as a function, so the sentence is translated whenever the
            // view asks for it and not once for all.
            var view = UITooltipManager.CreatePlainView(area);
            (view.Target, view.ParentTransform, view.ScreenAnchor, view.Pivot) = (key.Object, area, UIScreenAnchor.Object, side);
            (view.UpdateTextFunc, view.ClampToScreen, view.Interactable) = (() => Texts.Translate(Sentence), true, false);
            view.Show();
        }
        // This tooltip hangs on the picture through a UITooltipTarget, and DoShow opens it without
        // waiting for a pointer.
        var corner = Part.Picture(page, "thing/notes").At(Alignment.UpperRight, 24, 20, 64, 64).WithTooltip("General/TOOLTIP_HARD_CURRENCY_RESOURCE");
        corner.Get<UITooltipTarget>()!.DoShow();
    }

    [Preview("payment")]
    public static void ShowPayment()
    {
        var content = OpenSheet("General/BUY_TEXT", "Store").Content;
        var prices = AddLine(content).High(170);
        var coins = UIIAPElement.Create(prices, Currency.Coins, "General/UPGRADE_TEXT").Sized(300, 56);
        var notes = UIIAPElement.Create(prices, Currency.Coins).Sized(160, 56);
        var timed = UIIAPElementTimed.Create(prices, Currency.Notes).Sized(220, 56);
        var waiting = UIIAPElement.Create(prices, Currency.Coins).Sized(160, 56);
        // All four keys start at 12,500 with the same action; the lines below replace the cost of
        // two of them, so they must come later.
        foreach (var key in new[] { coins, notes, timed, waiting }) key.SetElement(() => Await(key), 12_500);
        notes.UpdateCost(Price.NewNotePrice(9));
        timed.UpdateCost(25);
        timed.UpdateTime(QelTimespan.FromSeconds(7200));
        waiting.IsPending = true;

        var others = AddLine(content);
        ConfirmElementSell.Create(others).Sized(220, 56).SetElement(() => { }, 4300);
        ValueConfirmElement.Create(others, "coin").Sized(200, 56).SetElement(() => { }, 980);
        ClearConfirmElement.Create(others).SetElement(() => { }, "");
        // One click from code, after the cost and action are set, shows the key as it looks once
        // pressed.
        coins.Button.Click();

        // Plays a purchase under way: the key turns pending, and the scheduled call clears that
        // again.
        static void Await(UIIAPElement key)
        {
            key.IsPending = true;
            key.Repeat(() => key.IsPending = false, first: 1, every: 0);
        }
    }

    [Preview("long-list")]
    public static void ShowList()
    {
        var frame = Frame.Side(OpenPage(), "General/CAPACITY_TEXT", "FormatListBulleted");
        frame.SetActive(true);
        frame.CloseKey!.Calling(() => frame.SetActive(false));
        var list = RowList<FactRow>.Create(frame.Content, static spot => FactRow.Create(spot, "Weight", "General/CAPACITY_TEXT")).Filling();
        // The numbers run from 1 to 1000 and each row shows 125 times its own, so number 500
        // stands for 62,500 and the last for 125,000.
        list.Show(Enumerable.Range(1, 1000), static (row, number) => row.Value.Text = LocalizationHelper.FormatInt(number * 125));
        list.ScrollTo(499);
    }

    [Preview("menu")]
    public static void ShowMenu()
    {
        var paper = Part.Plate(OpenPage(), "dialog").At(Alignment.LowerCenter, 0, 18, 900, 190);
        // One menu serves all the cards; OpenAt moves it by setting another target.
        var menu = UIVehicleContextMenu.Create(Canvases.For(ScreenOrder.ContextMenus), UIPivot.Top);
        var cards = RowList<RoundKey>.CreateSideways(paper, static spot => RoundKey.Create(spot, "thing/milk").Sized(130, 130)).Inset(20);
        cards.Show(Cargo, (card, cargo) =>
        {
            card.Picture.Sprite = new($"thing/{cargo}");
            UIContextMenuBase.ActionToButton(card.Button, () => OpenAt(card));
        });
        // Counted from zero, this is the second card, so Show must have filled the list before.
        OpenAt(cards.Rows.ElementAt(1));

        void OpenAt(RoundKey card)
        {
            // The three keys and the sale all just hide the menu.
            foreach (var button in new[] { menu.UpgradeButton, menu.RefuelButton, menu.ParkButton })
                UIContextMenuBase.ActionToButton(button, menu.Hide);
            menu.SellConfirm.SetElement(menu.Hide, 4300);
            menu.Target = card.Get<UiRect>();
            menu.Show();
        }
    }

    [Preview("controls")]
    public static void ShowControls()
    {
        var frame = OpenSheet("UI/TAB_GAMEPLAY", "Cog");
        var tabs = UITabController.Create(frame.AddTabs(), ("UI/TAB_GAMEPLAY", "Cog"), ("UI/TAB_TRANSPORT", "Truck"), ("UI/TAB_MISC", "Star"));
        tabs.SetListeners(tabs.ActivateTab);

        AddSwitches(AddLine(frame.Content));
        var counts = AddLine(frame.Content);
        foreach (var cargo in Cargo) QelLibUIImageLabel.Create(counts).Set("12", new($"thing/{cargo}"));

        var others = AddLine(frame.Content);
        var tab = QelTab.Create(others, "General/DECORATION_TEXT", "Flower");
        tab.Button.Clicked.Bind(() => tab.SetActiveTab(!tab.IsActive()));
        tab.SetActiveBadge(true);
        QelLibUIImageRewardLabel.Create(others).Set("1,200", new("thing/coin"));
        var locked = Key.CreateSquare(others, Tone.Teal, "Chat").Sized(64, 64);
        // LockedFeature reports itself restricted at all times, so the key is shown locked, with 9
        // as the allowed level.
        UILevelRestrictedElement.Create(locked.Calling(() => { })).SetShort(new LockedFeature());
    }

    private static void AddSwitches(Spot line)
    {
        var volume = Bar.CreateSlider(line, Tone.Green).Sized(260, 18);
        var figure = TextStyle.Heading.Write(line).Wide(60);
        // Bound before the value is set, so the figure can follow the first change to 60. The
        // assignments below run from left to right, which puts the maximum of 100 in place before
        // the value.
        volume.ValueChanged.Bind(value => figure.Text = $"{value}");
        (volume.Max, volume.WholeNumbers, volume.Value) = (100, true, 60);
        foreach (var isOn in (bool[])[true, false])
        {
            var toggle = UIToggleSwitch.Create(line);
            toggle.SetToggleState(isOn);
            var tick = ToggleUI.Create(line, isOn);
            // The link goes one way: the switch sets the tick, while a click on the tick leaves
            // the switch alone.
            toggle.OnValueChange.Bind(value => tick.IsChecked = value);
        }
    }

    internal static RowLayout AddLine(Spot content) => Part.Row(content, "line", 18, Alignment.MiddleCenter).High(100);

    internal static Frame OpenSheet(Term title, string sign)
    {
        var frame = Frame.Sheet(OpenPage(), title, sign);
        frame.SetActive(true);
        frame.CloseKey!.Calling(() => frame.SetActive(false));
        // A click beside the sheet presses the close key, so both ways of closing share one
        // action.
        frame.Beside!.Clicked.Bind(frame.CloseKey.Button.Click);
        return frame;
    }

    private static SceneObject OpenPage()
    {
        var page = WidgetGallery.OpenCanvas();
        UITooltipManager.Create(Canvases.For(ScreenOrder.Tooltips));
        var languages = Part.Row(Canvases.For(ScreenOrder.Prompts), "languages", 10).At(Alignment.UpperLeft, 24, 20, 400, 46);
        // Each key sets the shared Texts.Language by the name that belongs to its code.
        foreach (var code in (string[])["en", "de", "ja"])
            Key.Create(languages, Tone.Blue, code).Sized(80, 46).Calling(() => Texts.Language = Texts.GetName(code));
        return page;
    }

    private sealed class LockedFeature : IRestrictedUIElement
    {
        public bool IsRestricted => true;
        public int AllowedLevel => 9;
        public string RestrictedName => "";
    }
}
