/*
 * Checks that AssetManager hands out a picture, colour or material for the keys the game uses, and
 * what it answers when there is none. Open creates the GameAssets and then takes the graphic
 * manager from the singleton, which most tests question directly. The two tests of
 * BaseAddressableSpriteAsset work without the catalogue: they swap the static
 * AssetReferenceSprite.Loader for a stub, so that the test decides when and with what a load is
 * answered. Close puts the loader back.
 */
using Engine.Pictures;
using Simulation.Boosters;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Contracts.Actions;
using Simulation.Players;

namespace Simulation.Tests.Catalog;

public sealed class AssetManagerTests
{
    private GameAssets _assets = null!;
    private GraphicAssetManager _graphic = null!;
    /// <summary>
    /// Read when the fixture is constructed, before a test can replace the static loader, so this
    /// is the one to restore.
    /// </summary>
    private readonly Action<string, Action<Sprite?>> _loader = AssetReferenceSprite.Loader;

    [SetUp]
    public void Open()
    {
        _assets = new();
        _graphic = AssetManager.Instance.Graphic;
    }

    [TearDown]
    public void Close()
    {
        // The loader is static and would otherwise stay a stub for the tests that run afterwards.
        AssetReferenceSprite.Loader = _loader;
        _assets.Dispose();
    }

    /// <summary>
    /// Assert.Multiple gathers the failures, so one run lists each key without an asset instead of
    /// stopping at the first.
    /// </summary>
    [Test]
    public void EveryKeyHasAnAsset() => Assert.Multiple(() =>
    {
        Check<IconNames>(name => _graphic.GetIcon(name));
        Check<TextureNames>(name => _graphic.GetSpriteTexture(name));
        Check<MaterialNames>(name => _graphic.GetMaterial(name));
        Check<ThemedIconNames>(name => _graphic.GetThemedBundleSprite(name));
        Check<ContractActionTypes>(name => _graphic.GetContractActionIcon(name));
        Check<TabDesignTypes>(name => _graphic.TabDesigns.GetTabIcon(name));
        Check<ResourceTypes>(name => _graphic.ResourceUIAssets.GetResourceIcon(name));
        Check<ButtonDesign>(name => _graphic.ButtonDesigns.LoadDesign(name));
        Check<HUDIconButtons>(name => _graphic.ButtonDesigns.LoadHUDIconButtonDesign(name));
    });

    /// <summary>
    /// The name must match exactly: Gold keeps its own frame, while gold in small letters and the
    /// bare number 99 both come back as White. None keeps its type but shares the round frame with
    /// White.
    /// </summary>
    [TestCase("Gold", "Gold", "knob/gold")]
    [TestCase("gold", "White", "round")]
    [TestCase("None", "None", "round")]
    [TestCase("99", "White", "round")]
    public void AProfileOfAnotherPlayerAlwaysHasABorder(string stored, string type, string frame)
    {
        var border = _graphic.GetProfileBorder(stored);

        Assert.That((border.Type, border.Sprite), Is.EqualTo((type, new Sprite(frame))));
    }

    [Test]
    public void CurrenciesAndBoostersHaveSigns()
    {
        // A currency borrows the picture of the icon with the same meaning, whereas an unknown
        // currency gives null and does not throw.
        Assert.That(_graphic.GetCurrencyIcon(Currency.EventTickets), Is.EqualTo(_graphic.GetIcon(IconNames.EventTickets)));
        Assert.That(_graphic.GetCurrencyIcon(new("Shells")), Is.Null);
        Assert.That(_graphic.GetIconNameFromBoosterType(BoosterType.AllianceFuelDiscount), Is.EqualTo(IconNames.FuelDiscount));
        Assert.That(_graphic.GetIconFromBoosterType(BoosterType.Undefined), Is.Null);
    }

    [Test]
    public void ACounterWithoutADesignIsMagenta()
    {
        var counters = _graphic.ResourceUIAssets;

        // Magenta (red 1, green 0, blue 1) with no sprite is the answer for a type without a
        // design.
        Assert.That(counters.GetResourceBackground(ResourceTypes.None), Is.EqualTo(((Sprite?)null, new Color(1, 0, 1))));
        Assert.That(counters.GetResourceFiller(ResourceTypes.SoftCurrency).Sprite, Is.Not.Null);
        // SoftCurrency returned a filler sprite just above although HasFiller is false for it, so
        // a sprite is no proof that a counter has a filler.
        Assert.That((counters.HasFiller(ResourceTypes.SoftCurrency), counters.HasFiller(ResourceTypes.Fuel)), Is.EqualTo((false, true)));
    }

    [Test]
    public void TabsDifferInColourAndLabelOnly()
    {
        var tabs = _graphic.TabDesigns;

        Assert.That(tabs.GetTabButton(TabDesignTypes.Fuel), Is.EqualTo(tabs.GetTabButton(TabDesignTypes.Boost)));
        Assert.That(tabs.PressedTabColor(TabDesignTypes.Fuel), Is.Not.EqualTo(tabs.StandardTabColor(TabDesignTypes.Fuel)));
        Assert.That(tabs.GetTabLocalization(TabDesignTypes.Fuel), Is.EqualTo("Fuel"));
        Assert.That(tabs.GetTabLocalization(TabDesignTypes.None), Is.Empty);
    }

    [Test]
    public void APictureIsLoadedOnceForAllWhoWait()
    {
        var loads = new List<Action<Sprite?>>();
        // The stub only keeps the callback, which leaves the load pending until the test answers
        // it.
        AssetReferenceSprite.Loader = (_, loaded) => loads.Add(loaded);
        var asset = new BaseAddressableSpriteAsset { spriteAsset = new("van") };
        var seen = new List<string>();
        asset.LoadAsset(sprite => seen.Add("first " + sprite.Name), null);
        // This callback asks for the same picture again while the waiting callers are being
        // answered. That must neither upset the delivery nor start another load.
        asset.LoadAsset(_ => asset.LoadAsset(sprite => seen.Add("again " + sprite.Name), null), null);

        // Single fails unless the two requests so far led to exactly one load; the call then
        // delivers the picture to both.
        loads.Single()(new("van"));
        // Both callbacks may be null, and a picture that is already there causes no new load, as
        // the count of 1 below confirms.
        asset.LoadAsset(null, null);

        Assert.That(seen, Is.EqualTo(new[] { "first van", "again van" }));
        Assert.That(loads, Has.Count.EqualTo(1));
    }

    [Test]
    public void APictureThatFailedIsNotTriedAgain()
    {
        // Null means that the load failed, and here the answer arrives before LoadAsset returns.
        AssetReferenceSprite.Loader = (_, loaded) => loaded(null);
        var asset = new BaseAddressableSpriteAsset { spriteAsset = new("no such picture") };
        var failures = 0;

        // Two requests produce one failure in total, so a caller can't count on a callback once a
        // picture has failed.
        asset.LoadAsset(_ => Assert.Fail("there is none"), () => failures++);
        asset.LoadAsset(_ => Assert.Fail("there is none"), () => failures++);

        Assert.That(failures, Is.EqualTo(1));
    }

    [Test]
    public void ALargePictureAnswersOnce()
    {
        var answers = new List<string>();
        // Success would add the sprite's name and failure adds its message, so a list of exactly
        // two entries shows that each request got one answer, and got it before the call returned.
        AssetManager.Instance.Resource.GetSprite(ResourceSprites.None, sprite => answers.Add(sprite.Name), answers.Add);
        AssetManager.Instance.Resource.GetSprite(ResourceSprites.GameIllustration, sprite => answers.Add(sprite.Name), answers.Add);

        Assert.That(answers, Is.EqualTo(new[]
        {
            "ResourceSpriteCollection.GetSprite Failed: missing resource sprite",
            "ResourceSpriteCollection.GetSprite Failed: illustration/game not found",
        }));
    }

    private static void Check<TKey>(Func<TKey, object?> find) where TKey : struct, Enum
    {
        // The zero member is skipped because it needs no asset. Convert is used since a generic
        // enum can't be cast to int directly.
        foreach (var key in Enum.GetValues<TKey>())
            if (Convert.ToInt32(key) != 0) Assert.That(find(key), Is.Not.Null, $"{typeof(TKey).Name}.{key}");
    }
}
