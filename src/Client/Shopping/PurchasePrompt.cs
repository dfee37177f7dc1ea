using Client.Hud;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Services.Ads;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Players;
using Simulation.Shopping;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping;

/// <summary>Offers a few ways to get what the player is short of: orders for a town, drivers or fuel. Fill it, then open it.</summary>
public sealed partial class PurchasePrompt : UIDialog<PurchasePrompt>
{
    private const string RenewingFuel = "InfiniteFuelHS";
    private const float SpeechSeconds = 1;

    /// <summary>The original of the cards.</summary>
    public PurchasePromptItem template = null!;

    /// <summary>The speaker above the cards of fuel.</summary>
    public SceneObject fParentObject = null!;

    public Label fSpeechText = null!;

    /// <summary>Reminds of extra drivers that wait in the headquarters: nobody should pay for what he has.</summary>
    public SceneObject OwnDrivers = null!;

    /// <summary>When the town's next order comes by itself.</summary>
    public Label NextOrder = null!;

    private readonly List<PurchasePromptItem> _elements = [];
    private List<PurchaseProduct> _products = [];
    private Form _form;
    private float _speechTimer;

    private enum Form { Requests, Drivers, Fuel }

    /// <summary>An order is on its way. The cards for a town wait for it, and those of what renews.</summary>
    [NotAuthored]
    public bool IsPending
    {
        get;
        set
        {
            field = value;
            ShowPending();
        }
    }

    private static PlayerData Player => PlayerData.Client!;
    private static SandboxData Sandbox => SandboxData.Client!;

    /// <summary>Fills it with drivers.</summary>
    public void SetContents(ShopItem[] products, Parameters.InAppProduct[] inAppProducts, string collectionKey, string title)
    {
        IEnumerable<PurchaseProduct> all =
        [
            .. products.Select(item => new PurchaseProduct.PCCProduct(item, collectionKey)),
            .. inAppProducts.Select(product => new PurchaseProduct.IAPProduct(product, collectionKey)),
        ];
        Fill(Form.Drivers, title, "AccountHardHat", [.. all.OrderBy(product => product.OrderIndex)]);
    }

    /// <param name="pccProduct">The fuel for a video.</param>
    /// <param name="collectionKey">The collection of the items.</param>
    /// <param name="title">As the player reads it.</param>
    /// <param name="type">The cards of the shop that wait while fuel for coins is on its way.</param>
    public void SetFuels(ShopItem? pccProduct, string collectionKey, string title, CardType type)
    {
        var offering = Parameters.Current.FuelOfferings[1];
        List<PurchaseProduct> products =
        [
            new PurchaseProduct.PCCProduct(offering, offering.ShopOrder - 2, () => Sandbox.SendEvent.FuelPurchase(offering, type, Source, null)),
            new PurchaseProduct.PCCProduct(Parameters.Current.FindShopItem(RenewingFuel)!, collectionKey),
        ];
        if (pccProduct is not null) products.Insert(0, new PurchaseProduct.PCCProduct(pccProduct, collectionKey));
        Fill(Form.Fuel, title, "Fuel", products);
        UpdateSpeech();
    }

    /// <summary>With what was filled in last. Never during the guided start.</summary>
    public override void Show(bool visualize = true)
    {
        if (TutorialTrigger.IsActive) return;

        base.Show(visualize);
        UITooltipManager.Hide();
    }

    public void ShowDriverPrompt() => Show();
    public void ShowFuelPrompt() => Show();

    public override void Hide(bool visualize = true)
    {
        if (visualize) base.Hide(visualize);
        else InstantHide(visualize);
    }

    public void Refresh()
    {
        fParentObject.SetActive(_form == Form.Fuel && !Player.HasInfiniteFuel);
        _elements.Clear();
        template.ShowEach(_products, (element, product) =>
        {
            element.SetProductData(product);
            _elements.Add(element);
        });
        ShowPending();
    }

    protected override void OnDialogCreated() => AdManager.OnRewardedAvailabilityChanged += OnRewardedAvailabilityChanged;
    protected override void OnDestroyed() => AdManager.OnRewardedAvailabilityChanged -= OnRewardedAvailabilityChanged;

    protected override void OnFrame()
    {
        if (!IsVisible || _form != Form.Fuel) return;

        _speechTimer -= Clock.Delta;
        if (_speechTimer <= 0) UpdateSpeech();
    }

    private void Fill(Form form, string title, string sign, List<PurchaseProduct> products)
    {
        (_form, _products, Frame.Title.Text) = (form, products, title);
        Frame.Window!.Sign.Sprite = new($"solid/{sign}/gold");
        NextOrder.SetActive(form == Form.Requests);
        OwnDrivers.SetActive(form == Form.Drivers && Player.InventoryItems.Exists(static entry => entry.Item is DriverItem));
        FitWidth(products.Count);
        Refresh();
    }

    private void GoToHeadquarters()
    {
        InstantHide();
        ResourceUIHandler.Current?.ShowInventoryPanel();
    }

    private void ShowPending()
    {
        foreach (var element in _elements) element.IsPending = IsPending && (_form == Form.Requests || element.Renews);
    }

    private void UpdateSpeech()
    {
        _speechTimer = SpeechSeconds;
        var refills = Sandbox.TimedEvents.OfType<FuelGenerationBaseTimedEvent>().Select(refill =>
            Term.Of("General/FUEL_IN_PARAMS_0", refill.GetFuelGenerationAmount, refill.TimeToRunEvent().ToStringLocalizedReadable()).Text);
        fSpeechText.Text = string.Join('\n', refills.Prepend($"{Texts.Translate("General/OUT_OF_FUEL_TEXT")}!"));
    }

    private void OnRewardedAvailabilityChanged(bool isAvailable)
    {
        if (IsVisible) Refresh();
    }
}
