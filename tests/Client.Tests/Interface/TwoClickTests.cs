/*
 * Checks that a key with a price asks before it acts: the first click arms it and opens a
 * question, the second pays. AddPrice creates such a key for 50 coins and binds it to Pay, which
 * merely counts, so the tests compare the count with the armed state and the question shown.
 * Further tests cover what disarms a key, where no question is asked, and how the key shows its
 * cost.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Spare;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Tests.Interface;

public class TwoClickTests : ControlBench
{
    private int _paid;

    /// <summary>
    /// NUnit by default runs the tests of a class on one instance, so the count would carry over
    /// from one to the next.
    /// </summary>
    [SetUp]
    public void ForgetPayments() => _paid = 0;

    // k: the key, t: its tooltip, o: another price key, n: nowhere, r: it is bound anew, w: it begins to wait, h: the guided start holds it
    [TestCase("k", 0, true)]
    [TestCase("kk", 1, false)]
    [TestCase("kkk", 1, true)]
    [TestCase("kt", 1, false)]
    [TestCase("knk", 0, true)]
    [TestCase("ko", 0, false)]
    [TestCase("kok", 0, true)]
    [TestCase("krk", 0, true)]
    [TestCase("wkk", 0, false)]
    [TestCase("kwt", 0, true)]
    [TestCase("khtt", 1, false)]
    [TestCase("khkk", 1, true)]
    public void APriceIsPaidOnceForTwoClicks(string steps, int paid, bool isArmed)
    {
        // In "kkk" the first click arms, the second pays and disarms, and the third arms again:
        // one payment, armed. In "kok" the other key takes over the question, so the last click
        // merely arms. In "kwt" the key stays armed, but while it waits a click on the question
        // pays nothing.
        var (key, other) = (AddPrice(new UIIAPElement()), AddPrice(new UIIAPElement(), 500));
        foreach (var step in steps)
        {
            if (step == 'k') Click(key);
            // Needs an open tooltip, so this step has to come after a click that opened one. In
            // "khtt" the hold keeps it open after the payment, and the second click on it must not
            // pay again.
            if (step == 't') Click(OpenTooltip!);
            if (step == 'o') Click(other);
            if (step == 'n') Click(Nowhere);
            if (step == 'r') key.SetElement(Pay, 70);
            if (step == 'w') key.IsPending = true;
            if (step == 'h') UITooltipManager.BlockHide = true;
        }

        Assert.That((_paid, key.Key.IsArmed), Is.EqualTo((paid, isArmed)));
        if (isArmed) Assert.That(Said, Is.EqualTo("Click again to confirm"));
    }

    [Test]
    public void ADoubleClickDoesNotAnswerItsOwnQuestion()
    {
        var key = AddPrice(new UIIAPElement());
        Click(key);
        // This second click at the same point has to count as the tail of a double click: nothing
        // is paid and the question stays.
        Click(Host.PointOf(key.Object));
        Assert.That((_paid, Said), Is.EqualTo((0, "Click again to confirm")));

        Click(key);
        Assert.That(_paid, Is.EqualTo(1));
    }

    /// <summary>
    /// At 200 from the lower edge there is room for the question below the key; at 30 there is not,
    /// so it has to move above.
    /// </summary>
    [TestCase(200, false)]
    [TestCase(30, true)]
    public void AQuestionBelowLeavesThePriceClearAtTheLowerEdge(float fromBottom, bool isAbove)
    {
        var key = AddPrice(new UIIAPElement()).AskingBelow();
        key.At(Alignment.LowerCenter, 0, fromBottom, 200, 50);

        Click(key);

        Rect question = PlaceOf(OpenTooltip!), price = PlaceOf(key);
        // The facing edges must meet: the question's lower one with the key's upper one if it
        // stands above, and the other way round if below.
        Assert.That(isAbove ? question.YMin - price.YMax : price.YMin - question.YMax, Is.EqualTo(0).Within(0.1));
    }

    [Test]
    public void NeitherRestingNorSlidingOffNorAnotherLanguagePays()
    {
        var key = AddPrice(new UIIAPElement());
        RestOn(key);
        Assert.That(key.FirstTapDone, Is.False);

        Click(key);
        // The press begins on the question and ends elsewhere, so it is no answer. The key stays
        // armed through this and the change of language, which is why a single click pays
        // afterwards.
        Host.Drag(Host.PointOf(OpenTooltip!.Object), Nowhere);
        Texts.Language = Texts.GetName("de");
        Host.Frame();
        Assert.That((_paid, Said), Is.EqualTo((0, Texts.Translate("General/TAP_TO_CONFIRM"))));

        Click(key);
        Assert.That(_paid, Is.EqualTo(1));
    }

    [Test]
    public void WhatIsFreeTakesOneClickExceptInTheVehicleShopAndTheGuidedStart()
    {
        var (free, card) = (AddPrice(new UIIAPElement()), AddPrice(new UIIAPElementVehicleShop(), 500));
        // Replaces the binding with its price of 50 by an action without one, so one click is
        // enough.
        free.SetAction(Pay);
        Click(free);
        Assert.That(_paid, Is.EqualTo(1));

        // With this set, the next click on the free key adds nothing: the count is still 1 three
        // clicks later.
        GameInputManager.IgnorePendingState = true;
        Click(free);
        card.SetAction(Pay);
        // The condition fails for page 1 and holds for page 2. The click on page 1 must not count
        // towards the two, since the first one on page 2 still pays nothing.
        card.SetTapInfo(page => page == 2, 1);
        Click(card);
        card.SetTapInfo(page => page == 2, 2);
        Click(card);
        Assert.That(_paid, Is.EqualTo(1));
        Click(card);
        Assert.That(_paid, Is.EqualTo(2));
    }

    [Test]
    public void TheKeyShowsItsCostOrHides()
    {
        var key = AddPrice(new UIIAPElement());
        key.UpdateCost(Price.NewNotePrice(50));
        Assert.That((key.Key.Tone, key.Key.Sign.Sprite!.Name), Is.EqualTo((Tone.Purple, "thing/notes")), "the same amount of other money");

        key.UpdateCost(50, isEnabled: false);
        Assert.That(key.Object.ActiveSelf, Is.False);
        // The coin price is zero, but the token is a cost too, so the key comes back. A plain cost
        // of 0, as at the end, hides it.
        key.UpdateCost(Price.NewCoinPrice(0), new PlayerToken(3, PlayerToken.TokenType.Voyage));
        Assert.That(key.Object.ActiveSelf, Is.True);

        // A text given with the binding outlasts a later change of the cost.
        key.SetElement(Pay, 5, "on offer");
        key.UpdateCost(8);
        Assert.That(key.CostText.Text, Is.EqualTo("on offer"));
        key.SetElement(Pay, 0);
        Assert.That(key.Object.ActiveSelf, Is.False);
    }

    [Test]
    public void ACopyOfATemplateAsksForItself()
    {
        var template = Templates.Build(static () => UIIAPElement.Create(new SceneObject("card"), Currency.Notes).Object);
        // Bound after copying, so both clicks have to reach the state and the action of the copy.
        var key = template.Copy(Page).Get<UIIAPElement>()!;
        key.SetElement(Pay, 5);

        Click(key);
        Click(key);

        Assert.That(_paid, Is.EqualTo(1));
    }

    /// <summary>
    /// Without a price each of the two clicks pays, which makes 2. With one the first click asks,
    /// which makes 1, and a waiting key takes none.
    /// </summary>
    [TestCase(0, false, 2)]
    [TestCase(40, false, 1)]
    [TestCase(40, true, 0)]
    public void AValuedKeyAsksOnlyForAPrice(int price, bool isPending, int paid)
    {
        var key = ValuedConfirmElement.Create(Page, "Take", "notes").Centered(240, 50);
        key.SetElement(Pay, price, "General/TAP_TO_CONFIRM");
        key.IsPending = isPending;

        Click(key);
        Click(key);

        Assert.That((_paid, key.ValueLabel.Object.ActiveSelf), Is.EqualTo((paid, price > 0)));
    }

    private void Pay() => _paid++;

    /// <summary>
    /// Takes the key as an argument so that a subclass can be tested as well, and returns the same
    /// object once it is placed and bound.
    /// </summary>
    private T AddPrice<T>(T key, float x = 0) where T : UIIAPElement
    {
        UIIAPElement.Create(Page, key, Currency.Coins).At(Alignment.MiddleCenter, x, 0).SetElement(Pay, 50);
        return key;
    }
}
