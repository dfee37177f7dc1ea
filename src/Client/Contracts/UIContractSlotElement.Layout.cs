/*
 * Builds the faces of a slot's card on top of each other: contract, lock, empty notice and waiting
 * cover. Create makes them once and stores their objects in fields; UpdateStates, in the other
 * half of the class, then switches them on and off. A new face therefore needs a field and a line
 * there as well.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;

namespace Client.Contracts;

public sealed partial class UIContractSlotElement
{
    public static UIContractSlotElement Create(Spot parent)
    {
        var paper = Part.Plate(parent, "card");
        // UpdateStates fetches this group to block the whole card while it waits, and would fail
        // without it.
        paper.Object.Add<UiGroup>();
        // The Add methods only fill its fields; it joins the scene at the end, when its parts are
        // in place.
        var card = new UIContractSlotElement();
        card.AddContract(paper);
        card.AddLock(paper);

        var empty = Empty.Create(paper, "Contracts/NONE_ON_OFFER");
        empty.Sentence.Wide(380);
        card.UnavailableParentGo = empty.Object;
        // Made after the other faces, since it has to cover them.
        card.RerollErrorElementsGo = Pending.Create(paper);
        return paper.Object.Add(card);
    }

    private void AddContract(Spot paper)
    {
        // Hidden until UpdateStates knows that there is a contract and the slot isn't locked.
        var body = Part.Box(paper, "contract").Inset(8).Hidden();
        ActiveParentGo = body.Object;
        ContractElement = UIContractElement.Create(body).Across(Edge.Top, 0, 294);
        SealImage = Marker.Create(ContractElement, Tone.Blue, "FileSign").At(Alignment.UpperLeft, 10, 10, 48, 48);
        var cargo = Part.Column(ContractElement, "cargo", 0).At(Alignment.UpperLeft, 62, 30, 56, 168);
        CargoPattern = Part.Slot(cargo).Sized(56, 56).Hidden();
        AddPrizes(Part.Column(ContractElement, "prizes", 2).At(Alignment.UpperRight, 16, 58, 40, 124));
        NameText = TextStyle.Heading.Write(body, alignment: Alignment.MiddleCenter).Across(Edge.Top, 296, 36, 10, 10);
        DescriptionText = TextStyle.Body.WriteLines(body, alignment: Alignment.UpperCenter).Across(Edge.Top, 333, 82, 12, 12).Tinted(Palette.SoftInk);

        // Room for three rows and the two gaps of 8 between them, which is where the 16 comes
        // from.
        var stars = Part.Column(body, "stars", 8).Across(Edge.Bottom, 84, 3 * UIRatingElement.Height + 16, 8, 8).StretchingChildren();
        // The entry at index 0 stands for one star and that at index 2 for three; Refresh fills
        // them by this order.
        Ratings = [.. Enumerable.Range(1, 3).Select(count => UIRatingElement.Create(stars, count))];
        AddKeys(Part.Box(body, "foot").Across(Edge.Bottom, 8, 62, 8, 8));
    }

    /// <summary>
    /// Each sign stands for a kind of reward, not an amount. ShowPrizes hides those that pay
    /// nothing, so their order here is only that of display.
    /// </summary>
    private void AddPrizes(Spot column)
    {
        ExperienceParentGo = Add(Parameters.PlayerRewardType.PlayerXP);
        CoinsParentGo = Add(Parameters.PlayerRewardType.Coins);
        NotesParentGo = Add(Parameters.PlayerRewardType.Notes);

        SceneObject Add(Parameters.PlayerRewardType type) =>
            Part.Picture(column, ObjectParams.Current.GetRewardSprite(type)!.Name).Sized(40, 40).Object;
    }

    /// <summary>
    /// Three boxes fill the same foot, for a contract on offer, running and over; UpdateStates
    /// shows one of them at a time.
    /// </summary>
    private void AddKeys(Spot foot)
    {
        var offered = Part.Row(foot, "offered", 12).Filling().StretchingChildren();
        RerollButton = Key.Create(offered, Tone.Blue, sign: "Refresh").Wide(170).WithName("Contracts/REROLL").Calling(RerollContract);
        // The price is the key's own caption, which UpdateRerollKey writes, so the key is made
        // without a text.
        RerollCostText = RerollButton.Caption;
        AcceptButton = Key.Create(offered, Tone.Green, "General/ACCEPT_TEXT").Wide(0).Stretching().Calling(AcceptContract);

        var running = Part.Panel(foot, "plate/fact").Filling();
        TextStyle.Tab.Write(running, "Contracts/RUNNING", Alignment.MiddleCenter).Filling(10, 10);

        var over = Part.Box(foot, "over").Filling();
        ClaimButton = Key.Create(over, Tone.Green, "Contracts/COLLECT", "Gift").Filling().Calling(CollectReward);
        // Both keys lie in the same place and call the same method, which finds out for itself
        // whether there is a reward to show.
        UnableToClaimButton = Key.Create(over, Tone.Blue, "Contracts/GET_NEW").Filling().Calling(CollectReward);
        (PendingParentGo, AcceptedParentGo, FinishedParentGo) = (offered.Object, running.Object, over.Object);
    }

    /// <summary>
    /// Only the level is left open here; InitSlot writes it on the shield.
    /// </summary>
    private void AddLock(Spot paper)
    {
        var locked = Part.Panel(paper, "plate/pale").Inset(8).Hidden();
        var shield = LevelMark.Shield(locked, 190).At(Alignment.MiddleCenter, 0, -60);
        Marker.Create(shield, Tone.Grey, "Lock").At(Alignment.LowerRight, 14, 10, 60, 60);
        TextStyle.Sentence.WriteLines(locked, "Contracts/LOCKED", Alignment.UpperCenter)
            .At(Alignment.MiddleCenter, 0, 110, 360, 110).Tinted(Palette.SoftInk);
        (LockedParentGo, UnlockLevelText) = (locked.Object, shield.Number);
    }
}
