/*
 * Turns names into pictures, textures, materials and gradients by way of catalogs that JSON fills.
 * Boosters, currencies, contract actions and purchases have no pictures of their own: they are
 * first mapped to an icon name, which GetIcon then resolves. Lookups by name answer None with null
 * before they touch a catalog, while profile borders show White instead. A border colour that
 * arrives as text must parse and also be a defined value, because Enum.TryParse accepts any
 * number, and otherwise becomes White.
 */
using Engine.Pictures;
using Newtonsoft.Json;
using Simulation.Boosters;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Players;

namespace Simulation.Catalog;

public class GraphicAssetManager
{
    /// <summary>
    /// The attribute makes Json.NET include these private fields, and its text is the key in the
    /// JSON. Renaming a field is harmless; changing the text loses the data stored under the old
    /// key.
    /// </summary>
    [JsonProperty("Icons")] private readonly IconAssets _icons = new();
    [JsonProperty("Textures")] private readonly TextureAssets _textures = new();
    [JsonProperty("Materials")] private readonly MaterialAssets _materials = new();
    [JsonProperty("ProfileBorderGradients")] private readonly GradientAssets _profileBorderGradients = new();
    [JsonProperty("ProfileBorderFrames")] private readonly FrameAssets _profileBorderFrames = new();
    [JsonProperty("ContractActionIcons")] private readonly ContractActionIcons _contractActionIcons = new();
    [JsonProperty("OfferSprites")] private readonly List<IconNames> _offerSprites = [];
    [JsonProperty("ThemedBundleIcon")] private readonly ThemedBundleIconAssets _themedBundleIcon = new();

    /// <summary>
    /// Public fields without an attribute are stored under their own names, so renaming one of
    /// these changes the JSON.
    /// </summary>
    public TabDesigns TabDesigns = new();
    public ResourceUIAssets ResourceUIAssets = new();
    public InteractableUIDesigns ButtonDesigns = new();

    /// <summary>Has a file of its own, for it follows the fleet.</summary>
    [JsonIgnore] public BuildableAssets Buildables = new();

    /// <summary>
    /// None has to be caught first, as it stands for "no icon" and the entry's sprite is read
    /// without a null check.
    /// </summary>
    public Sprite? GetIcon(IconNames name) => name == IconNames.None ? null : _icons[name].sprite;

    /// <summary>
    /// The entry's kind must match: a name stored as Texture2D gives null here even though it
    /// exists, and GetTexture is the one that returns it.
    /// </summary>
    public Sprite? GetSpriteTexture(TextureNames name) =>
        name != TextureNames.None && _textures[name] is { TextureType: TextureType.Sprite } asset ? asset.GetSprite : null;
    /// <summary>
    /// The counterpart for surfaces; an entry stored as Sprite gives null.
    /// </summary>
    public Texture? GetTexture(TextureNames name) =>
        name != TextureNames.None && _textures[name] is { TextureType: TextureType.Texture2D } asset ? asset.GetTexture : null;

    public Material? GetMaterial(MaterialNames name) => name == MaterialNames.None ? null : _materials[name].GetMaterial;

    public Sprite? GetThemedBundleSprite(ThemedIconNames name) => name == ThemedIconNames.None ? null : _themedBundleIcon[name].sprite;

    /// <summary>
    /// Two lookups: the action gives an icon name, and GetIcon gives its picture, or null if that
    /// name is None.
    /// </summary>
    public Sprite? GetContractActionIcon(ContractActionTypes type) => type == ContractActionTypes.None ? null : GetIcon(_contractActionIcons[type]);

    /// <summary>
    /// Compares the currency's text value with the known constants; a currency not listed has no
    /// icon and gives null.
    /// </summary>
    public Sprite? GetCurrencyIcon(Currency currency) => currency.Value switch
    {
        Currency.CoinsString => GetIcon(IconNames.CoinStack),
        Currency.EventTicketsString => GetIcon(IconNames.EventTickets),
        Currency.FuelString => GetIcon(IconNames.Fuel),
        Currency.NotesString => GetIcon(IconNames.NoteStack),
        _ => null,
    };

    /// <summary>
    /// Reads the icon catalog directly, without GetIcon's check for None, so the names in the offer
    /// list must be ones that the catalog holds.
    /// </summary>
    public Sprite? GetRandomOfferSprite() => _icons[_offerSprites.GetRandomElement()].sprite;

    /// <summary>
    /// A type without an icon maps to None, which GetIcon turns into null.
    /// </summary>
    public Sprite? GetIconFromBoosterType(BoosterType type) => GetIcon(GetIconNameFromBoosterType(type));
    public Sprite? GetIconFromCustomType(Parameters.PurchasedCurrencyConversion.CustomType type) => GetIcon(GetIconNameFromCustomType(type));

    /// <summary>
    /// Personal and alliance boosters can share an icon: Roads and AllianceRoads both give
    /// BoosterRoads. A new booster type shows nothing until it is added here.
    /// </summary>
    public IconNames GetIconNameFromBoosterType(BoosterType type) => type switch
    {
        BoosterType.ExtraDrivers or BoosterType.AllianceExtraDrivers => IconNames.Driver,
        BoosterType.InfiniteRequestGeneration => IconNames.InfiniteRequestGeneration,
        BoosterType.RequestRewards => IconNames.RequestRewards,
        BoosterType.Notes => IconNames.NoteStack,
        BoosterType.Roads or BoosterType.AllianceRoads => IconNames.BoosterRoads,
        BoosterType.InfinityFuel => IconNames.InfinityFuel,
        BoosterType.AllianceCityRequestGeneration => IconNames.CityRequestGeneration,
        BoosterType.AllianceCityRequestRewards => IconNames.CityRequestRewards,
        BoosterType.AllianceFuelDiscount => IconNames.FuelDiscount,
        _ => IconNames.None,
    };

    /// <summary>
    /// Undefined is a listed case and gets the general Boost icon, whereas a value not listed gives
    /// None and so no picture.
    /// </summary>
    public IconNames GetIconNameFromCustomType(Parameters.PurchasedCurrencyConversion.CustomType type) => type switch
    {
        Parameters.PurchasedCurrencyConversion.CustomType.Undefined => IconNames.Boost,
        Parameters.PurchasedCurrencyConversion.CustomType.ExtraDrivers => IconNames.Driver,
        Parameters.PurchasedCurrencyConversion.CustomType.InfiniteRequestGeneration => IconNames.InfiniteRequestGeneration,
        Parameters.PurchasedCurrencyConversion.CustomType.IncreasedRequestRewards => IconNames.RequestRewards,
        Parameters.PurchasedCurrencyConversion.CustomType.BoostAllRoads => IconNames.BoosterRoads,
        Parameters.PurchasedCurrencyConversion.CustomType.BoostNotes => IconNames.NoteStack,
        Parameters.PurchasedCurrencyConversion.CustomType.InfinityFuel => IconNames.InfinityFuel,
        _ => IconNames.None,
    };

    /// <summary>
    /// Both border lookups replace None with White first, so frame and gradient belong to the same
    /// colour.
    /// </summary>
    public Sprite? GetProfileBorderFrame(ProfileColor color) => _profileBorderFrames[WhiteForNone(color)].sprite;
    public TextGradient GetProfileBorderGradient(ProfileColor color) => _profileBorderGradients[WhiteForNone(color)];

    /// <summary>
    /// Type keeps the colour as it was given, before the replacement. For None it reads "None",
    /// while the sprite and gradient are those of White.
    /// </summary>
    public ObjectParams.TypeSpriteGradient GetProfileBorder(ProfileColor color) => new()
    {
        Type = color.ToString(),
        Sprite = GetProfileBorderFrame(color),
        Gradient = GetProfileBorderGradient(color),
    };

    /// <summary>The border of another player's record, which may hold anything.</summary>
    public ObjectParams.TypeSpriteGradient GetProfileBorder(string color) =>
        GetProfileBorder(Enum.TryParse<ProfileColor>(color, out var known) && Enum.IsDefined(known) ? known : ProfileColor.White);

    /// <summary>
    /// Needed by the two lookups above, so that a player without a colour still gets a border.
    /// </summary>
    private static ProfileColor WhiteForNone(ProfileColor color) => color == ProfileColor.None ? ProfileColor.White : color;
}
