/*
 * Plays what a member does inside an alliance: giving supplies, doing project tasks, buying perks,
 * running a booster, chatting and collecting the week's rewards. Both tests begin with
 * StartAsMember and string the private steps together, so each step must leave the client where
 * the next one starts. Gifts come before purchases because they fill the treasury. The second test
 * adds a guest's client and compares the supplies it shows with Own.Currencies after each change.
 * Amounts are read before a click and compared afterwards.
 */
using System.Globalization;
using Client.Alliances;
using Client.Alliances.Boosts;
using Client.Widgets;
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Players;

namespace Play.Tests.Alliances;

public sealed class ProjectTests : PlayedTest
{
    private const string Confirm = "UIAlliancesContextMenu > General/CONFIRM_PURCHASE_TITLE";

    /// <summary>
    /// One command a line, so the same text can be run by the pilot's Script and by a guest.
    /// </summary>
    internal const string OpeningTheOffice =
        """
        click AllianceIcon
        click UIGameShop > Alliance/ALLIANCE_OFFICE
        click @545,670
        click UIPlacementPanel > ConfirmButton
        press Escape
        click AllianceIcon
        """;

    /// <summary>
    /// Open Road takes a newcomer without an application, so the click on the join key is enough.
    /// </summary>
    internal const string Joining =
        $"""
        {OpeningTheOffice}
        click Alliance/TAB_SEARCH
        click Open Road
        click JoinButton
        """;

    private Pilot _pilot = null!;

    private static UIAlliancesPanel Panel => UIAlliancesPanel.Instance;
    private static UIAlliancesDialog Dialog => UIAlliancesDialog.Instance;
    private static AllianceData Own => AllianceData.Client!;
    /// <summary>
    /// Read anew at each use, so it also holds after a restart or a new week.
    /// </summary>
    private static PlayerAllianceProject Project => PlayerData.Client!.AllianceProject!;

    [Test]
    public void AMemberGivesWorksStartsABoosterBuysAPerkAndCollectsTheWeek()
    {
        StartAsMember();
        Donate();
        Click("PerksButton", "ActionButton");
        _pilot.Sees("Alliance/BOOSTER_ERROR_TOOLTIP_2");
        _pilot.Press("Escape");
        ShowsNoCoinsOverTheNotes();
        Click("UIAlliancesPanel > CloseKey", "Alliance/TAB_PROJECT");
        DoOfficeTask();
        // The perk was refused before this task; as Director the member gets through with BuyPerk
        // and the booster.
        Assert.That(Own.Members[_pilot.Owner.ID].Role, Is.EqualTo(AllianceRole.Director));

        BuyPerk();
        StartRoadBooster();
        WriteToTheAlliance();
        LetTaskExpire();
        CollectWeek();
        _pilot.Restart();
    }

    [Test]
    public void TwoMembersHaveOneTreasury()
    {
        StartAsMember();
        var guest = _pilot.Invite(company: 15);
        guest.Do(Joining);
        Donate();
        ShowsOwnSupplies(guest);

        var stock = Own.Currencies;
        guest.Do("click Alliance/DONATE_TO_ALLIANCE_TEXT\ndrag Sliders[1] > Handle to 700 300");
        guest.Do($"click PurchaseButton\nclick {Confirm}\nclick General/OK_TEXT");
        Assert.That(Own.Currencies.Phones, Is.GreaterThan(stock.Phones));
        ShowsOwnSupplies(guest);

        Click("Alliance/TAB_PROJECT");
        DoOfficeTask();
        // The perk is bought while the guest's client is closed, so on opening it must show the
        // treasury as it is now and not as it last saw it.
        guest.Do("close");
        BuyPerk();
        guest.Do("open\nclick AllianceIcon");
        ShowsOwnSupplies(guest);
        // The 18 is the number of seats after the perk. The text is kept, since the guest must
        // read the same after the restart.
        var seats = $"sees {Own.Members.Count}/18";
        guest.Do(seats);

        // The guest's checks are passed in because StartRoadBooster itself skips to the end of the
        // booster before it returns.
        StartRoadBooster(whileItRuns: () =>
        {
            ShowsOwnSupplies(guest);
            var told = guest.Do("click UILoopListItemAllianceActiveBooster\nread UIAlliancesContextMenu");
            IAllianceBooster road = Own.Boosters.Road;
            Assert.That(told, Does.Contain(Term.Of(road.BoosterBaseInfo.NameLocalization, road.Level).Text));
        });
        stock = Own.Currencies;
        _pilot.Restart();
        Assert.That(Own.Currencies, Is.EqualTo(stock));
        guest.Do($"click AllianceIcon\n{seats}");
        ShowsOwnSupplies(guest);
    }

    /// <summary>
    /// Needs the guest on the page of his own alliance. Digits alone are kept from each text, so
    /// "1,250" is read as 1250; a text without a digit makes the parsing fail.
    /// </summary>
    private static void ShowsOwnSupplies(Guest guest)
    {
        var shown = "Notebooks Phones Laptops".Split(' ').Select(name => guest.Do($"read UIAlliancesMyAlliance > {name}"));
        var stock = Own.Currencies;
        Assert.That(
            shown.Select(text => int.Parse(string.Concat(text.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture)),
            Is.EqualTo(new[] { stock.Notebooks, stock.Phones, stock.Laptops }));
    }

    private void StartAsMember()
    {
        // The notes have to last for the gifts and for the tasks that are given up at a price.
        _pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.Player!.Notes = 20_000 });
        new Script(_pilot, TestContext.Out.WriteLine).Run(Joining);
    }

    private void Donate()
    {
        var (notes, stock) = (_pilot.Owner.Notes, Own.Currencies);
        Click("Alliance/DONATE_TO_ALLIANCE_TEXT");
        Assert.That(Dialog.ResupplyAlliance.PurchaseButton.Button.Interactable, Is.False, "nothing is no gift");

        foreach (var slider in Dialog.ResupplyAlliance.Sliders) PullToEnd(slider);
        // Read before the purchase, while the sliders still stand at the chosen amounts.
        var gift = SupplySlider.GetAmounts(Dialog.ResupplyAlliance.Sliders);
        Click("PurchaseButton", Confirm, "General/OK_TEXT");
        // Makes sure the sliders really were pulled to their end.
        Assert.That(gift.Laptops, Is.EqualTo(AllianceCurrency.Laptops.Info.MaxPurchase));
        Assert.That((_pilot.Owner.Notes, Own.Currencies), Is.EqualTo((notes - gift.GetNotesValue(), stock + gift)));
    }

    /// <summary>
    /// Adds coins while the panel is open, plays long enough for a "+777" to show, and takes them
    /// away again so that the balance is as before.
    /// </summary>
    private void ShowsNoCoinsOverTheNotes()
    {
        _pilot.Owner.Coins += 777;
        _pilot.Play(0.1);
        Assert.That(_pilot.CanSee("+777"), Is.False, "the coins have made way for the notes and the supplies");
        _pilot.Owner.Coins -= 777;
    }

    /// <summary>
    /// Gives up one task at its price and finishes another. It must be the first finished one of
    /// the week, because the project's points are compared with those of this task alone.
    /// </summary>
    private void DoOfficeTask()
    {
        _pilot.TakeTask(Project.Tasks[0]);
        var notes = _pilot.Owner.Notes;
        Click("Projects/GIVE_UP", "UIAlliancesContextMenu > RedButton");
        Assert.That(Project.TaskInProgress, Is.Null);
        Assert.That(_pilot.Owner.Notes, Is.EqualTo(notes - Parameters.Current.AllianceProject.TaskAbandonNotesCost));

        _pilot.TakeTask(_pilot.FindOfficeTask());
        _pilot.FinishOfficeTask();
        // Collecting clears the task, so its points are read before the click.
        var points = Project.TaskInProgress!.GetPoints(Project);
        Click("ActiveClaimButton");
        Assert.That(Project.ProjectPoints, Is.EqualTo(points));
    }

    private void LetTaskExpire()
    {
        Click("AllianceIcon", "Alliance/TAB_PROJECT");
        // Takes the office or contract task with the shortest limit; MinBy gives null when there
        // is none, and then the first task has to do.
        _pilot.TakeTask(Project.Tasks.Where(task => task.IsForOffice || task.Type == Parameters.AllianceProjectTaskType.Contracts)
            .MinBy(task => task.Variant.Limit) ?? Project.Tasks[0]);
        _pilot.Skip(Project.TaskInProgress!.Variant.Limit.ToTimeSpan() + TimeSpan.FromMinutes(1));
        var notes = _pilot.Owner.Notes;
        Click("Projects/GIVE_UP", "UIAlliancesContextMenu > RedButton");
        Assert.That((Project.TaskInProgress, _pilot.Owner.Notes), Is.EqualTo(((TaskProgressData?)null, notes)), "giving it up is free now");
        Click("UIAlliancesPanel > CloseKey");
    }

    private void BuyPerk()
    {
        var (perk, stock) = (Own.Perks.MemberCap, Own.Currencies);
        // The purchase raises the perk's level, so the next level and its price are looked up
        // beforehand.
        var level = perk.GetLevelInfo(perk.Level + 1);
        Click("Alliance/MY_ALLIANCE_TEXT", "PerksButton");
        // A perk that already has a level opens on that one, and the next has to be turned to.
        if (perk.Level > 0) Click("NextLevelButton");
        Click("ActionButton", Confirm);
        Assert.That((perk.Level, Own.Currencies), Is.EqualTo((level.Level, stock - level.Price)));

        // Another member has been quicker.
        Panel.PerksView.OnConfirmUnlock();
        Assert.That(Panel.PerksView.IsPending);
        _pilot.PlayUntil(() => !Panel.PerksView.IsPending, 5);
        // The second request must not be charged: the price has gone off the stock once.
        Assert.That(Own.Currencies, Is.EqualTo(stock - level.Price));
    }

    /// <summary>
    /// Leaves the booster run out and the panel closed. The action, if given, is called while the
    /// booster is active.
    /// </summary>
    private void StartRoadBooster(Action? whileItRuns = null)
    {
        // The usual speed has to be measured before the booster starts, to have something to
        // compare with.
        var (booster, usualSpeed) = (Own.Boosters.Road, _pilot.WatchTopSpeed());
        Click("Alliance/TAB_BOOSTERS");
        _pilot.Click(Panel.BoostersView.Grid.List.GetItem(Own.Boosters.IndexOf(booster))!);
        if (booster.Level == 0) Click("ActionButton", Confirm);
        Click("ActionButton", "ActivationButton");
        _pilot.Sees("Alliance/BOOSTER_BAR_NOT_FULL_ERROR");
        _pilot.Press("Escape");

        // Taken after a possible unlocking, which costs supplies of its own.
        var (sliders, stock) = (Dialog.BoosterActivation.Sliders, Own.Currencies);
        // One laptop is set first, and the notebooks then fill the rest of the bar, so nothing is
        // left for the phones. If the bar took 100 and a laptop counted 20, the price would be 80
        // notebooks, 0 phones and 1 laptop.
        sliders[2].Amount = 1;
        PullToEnd(sliders[0]);
        PullToEnd(sliders[1]);
        var price = new AlliancePriceTriple(booster.LevelInfo!.PriceActivationNotesValue - sliders[2].NotesValue, 0, 1);
        Click("ActivationButton", Confirm);
        Assert.That((booster.IsActive, Own.Currencies, Panel.BoostersView.IsPending), Is.EqualTo((true, stock - price, false)));
        Assert.That(_pilot.WatchTopSpeed(), Is.GreaterThan(usualSpeed * 1.05));
        whileItRuns?.Invoke();

        // Once its whole duration has passed, the booster must be offered for activation again.
        _pilot.Skip(booster.LevelInfo.Duration.ToTimeSpan());
        _pilot.Sees("General/ACTIVATE_TEXT");
        _pilot.Press("Escape");
        _pilot.Press("Escape");
    }

    private void WriteToTheAlliance()
    {
        Click("ChatIcon", "General/UNDERSTAND_TEXT");
        foreach (var (key, isManagement) in new[] { ("AllianceManagementChannelButton", true), ("AllianceMemberChannelButton", false) })
        {
            Click("ChannelSelectionButton", key, "ConfirmButton");
            // Messages sent in quick succession are held back, so some time passes before the next
            // one.
            _pilot.Play(3);
            if (isManagement) Click("Chat/WRITE");
            else Click("InputText");
            _pilot.Type(key);
            _pilot.Press("Enter");
            // The name of the key serves as the message, so the two channels get different texts
            // and a mix-up would show.
            Assert.That(ChatManager.Client.GetChat(Own, isManagement).Messages.Select(line => line.GetMessage()), Does.Contain(key));
        }
        Click("UIChatPanel > CloseKey");
    }

    /// <summary>The last task is done, but not collected, when the week ends.</summary>
    private void CollectWeek()
    {
        // Does office tasks until one would reach the limit, and leaves that one uncollected: at
        // 900 points of 1000, a task worth 150 ends the loop. The count of 30 keeps it from
        // running on for ever.
        for (var patience = 0; patience < 30 && !Project.HasEarnedPersonalReward; patience++)
        {
            _pilot.World.SendEvent.AllianceTaskSelect(_pilot.FindOfficeTask());
            _pilot.Play(0.5);
            FillOffice();
            if (Project.ProjectPoints + Project.TaskInProgress!.Variant.Points >= Parameters.Current.AllianceProject.PlayerPointLimit) break;
            _pilot.World.SendEvent.AllianceTaskCollect();
            _pilot.Play(0.5);
        }

        _pilot.Click(_pilot.World.AllianceOffice!);
        Click("UIOverlaySubAllianceOfficeDialogButton", "Alliance/TAB_PROJECT");
        _pilot.Skip(Project.GetTimeLeft().ToTimeSpan() + TimeSpan.FromMinutes(1));
        // The end of the week has to count the finished task by itself and clear it.
        Assert.That((Project.HasEarnedPersonalReward, Project.TaskInProgress), Is.EqualTo((true, (TaskProgressData?)null)));
        // Kept now, because collecting starts a new project with another ID.
        var (week, tiers, notes) = (Project.ID, Project.AllianceProject.TiersReached, _pilot.Owner.Notes);
        // The loop below takes the first choice of each tier, so these are the rewards the notes
        // must grow by.
        var promised = Project.PlayerRewards.Tiers.Take(tiers).Select(tier => tier.RewardChoices[0]).ToList();
        Assert.That(promised.Select(reward => reward.Type), Is.Not.Empty.And.All.EqualTo(Parameters.PlayerRewardType.Notes));

        Click("ProjectEndButton");
        // One click more than there are tiers: with 3 tiers it is 4, the last for the choice that
        // follows them.
        for (var choice = 0; choice <= tiers; choice++) _pilot.Click(Panel.ContextMenu.RewardButtons[0]);
        Click("General/RETURN_REQUEST_COLLECT_COLLECTNOW_BUTTON");
        _pilot.Sees("General/INVENTORY_TITLE");
        // Quits before the last item is taken. The question must come again, and the item must be
        // added once.
        _pilot.Restart();
        var kept = _pilot.Owner.InventoryItems.Count;
        Click("AllianceIcon", "Alliance/TAB_PROJECT", "General/RETURN_REQUEST_COLLECT_COLLECTNOW_BUTTON", "General/INVENTORY_TITLE");
        Assert.That(_pilot.Owner.InventoryItems, Has.Count.EqualTo(kept + 1), "whoever quits at the question is asked again");
        _pilot.Sees("Alliance/PROJECT_REWARDS_TEXT");
        Click("General/OK_TEXT");
        Assert.That((Project.ID, Project.ProjectPoints), Is.EqualTo((week + 1, 0)));
        // The notes of the tiers must have been paid once, in spite of the restart in between.
        Assert.That(_pilot.Owner.Notes, Is.EqualTo(notes + promised.Sum(reward => reward.IntValue)));
        _pilot.Sees("UILoopGridItemAllianceTask");
    }

    /// <summary>
    /// Fills the office's request directly, without the clicks of FinishOfficeTask. Single fails
    /// unless there is exactly one request.
    /// </summary>
    private void FillOffice()
    {
        var office = _pilot.World.AllianceOffice!;
        Assert.That(office.TryPurchaseRequestInstantComplete(office.Requests.Single()));
        _pilot.Play(0.5);
    }

    /// <summary>
    /// Starts at the handle, which may stand anywhere along the slider, and drags 400 to the right,
    /// past the end; the slider stops at its largest amount.
    /// </summary>
    private void PullToEnd(SupplySlider slider)
    {
        var from = _pilot.Locate(slider.Row.Slider.Object) with { X = slider.Row.Slider.Handle!.Object.Position.X };
        _pilot.Drag(from, from + new Vector2(400, 0));
    }

    private void Click(params string[] queries)
    {
        foreach (var query in queries) _pilot.Click(query);
    }
}
