/*
 * Checks vehicles, ships, goods and characters against the data that names them: templates need
 * builders and models, pictures must be found, and loads need a place on their lorry. Most tests
 * collect the names or models that break a rule and expect that collection to be empty, so a
 * failure lists the culprits together. Two further tests limit the triangles of what travels, by
 * rebuilding shapes at different smallest part sizes.
 */
using System.Text.RegularExpressions;
using Art.Modelling;
using Art.Models;
using Art.Models.Fleet;
using Art.Pictures;
using Client.Widgets;
using Engine.Drawing;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Catalog;

namespace Desktop.Tests.Art;

/// <summary>Everything that the game's object catalog names must exist.</summary>
public class CatalogTests
{
    private readonly AssetFolder _assets = AssetFolder.Find()!;

    [OneTimeSetUp]
    public void OpenAssets()
    {
        Resources.Sources.Add(_assets);
        ModelTemplates.Register();
    }

    [OneTimeTearDown]
    public void CloseAssets() => Resources.Sources.Remove(_assets);

    /// <summary>Many are first asked for late in a game, or by a screen that is seldom opened.</summary>
    [Test]
    public void EveryTemplateThatTheDataNamesHasABuilder()
    {
        TemplateBook.Register();
        // Reads the raw JSON text instead of the parsed data, so a name counts in whatever field
        // it appears. The group leaves out the quotes, and the set merges repeats.
        var named = Directory.GetFiles(Path.Combine(_assets.Root, "data"), "*.json", SearchOption.AllDirectories)
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), "\"((?:view|model)/[^\"]+)\""))
            .Select(match => match.Groups[1].Value).ToHashSet();

        // An empty search would let the next check pass without testing anything, so one known
        // name has to turn up first.
        Assert.That(named, Does.Contain("view/Marker"), "the search finds nothing");
        Assert.That(named.Except(Templates.Names), Is.Empty);
    }

    [Test]
    public void EverythingThatMovesHasItsModelAndPictures()
    {
        using var engine = new TestHost();
        var catalog = ObjectParams.Current;
        var levels = catalog.VehicleInfos.SelectMany(vehicle => vehicle.LevelInfos.Select(level => (level.Template, level.Sprite)))
            .Concat(catalog.ShipInfos.SelectMany(ship => ship.LevelInfos.Select(level => (level.Template, level.Sprite)))).ToList();

        var templates = levels.Select(level => level.Template).Concat(catalog.BrokenVehicleObjectConfigurations.Select(wreck => wreck.brokenVehicleTemplate));
        // Ships bring a side view besides their usual sprite, and resources bring one sprite per
        // value as well as the default.
        var pictures = levels.Select(level => level.Sprite).Concat(catalog.ShipInfos.SelectMany(ship => ship.LevelInfos.Select(level => level.SpriteSideview)))
            .Concat(catalog.TransportableInfos.Select(good => good.IconAndBackgroundSprite))
            .Concat(catalog.ResourceSprites.SelectMany(resource => resource.ValuedSprites.Select(valued => valued.Sprite).Append(resource.DefaultSprite)));

        Assert.Multiple(() =>
        {
            Assert.That(templates.Where(template => template?.Load()?.Get<ModelRenderer>()?.Model is null).Select(template => template?.Name),
                Is.Empty, "models");
            Assert.That(pictures.Where(picture => picture is null || Gallery.Find(picture.Name) is null).Select(picture => picture?.Name).Distinct(),
                Is.Empty, "pictures");
        });
    }

    [Test]
    public void WhoeverSpeaksHasAPictureForEachPose()
    {
        // Combines all members of both enums in lower case, so adding a character or a pose makes
        // this fail until its pictures exist.
        var pictures =
            from character in Enum.GetNames<Character>()
            from pose in Enum.GetNames<CharacterPose>()
            select $"thing/{character}-{pose}".ToLowerInvariant();
        Assert.That(pictures.Where(picture => Gallery.Find(picture) is null), Is.Empty);
    }

    /// <summary>The load hangs on the place that the vehicle's model has for it.</summary>
    [Test]
    public void EveryGoodLiesOnTheLorriesThatShowIt()
    {
        using var engine = new TestHost();
        var missing = new List<string>();
        foreach (var vehicle in ObjectParams.Current.VehicleInfos.Where(vehicle => !vehicle.IsIgnoreShowCargo))
        {
            // One level without the container is enough to report the vehicle, and a template that
            // is missing or doesn't load counts as having none.
            if (vehicle.LevelInfos.Any(level => level.Template?.Load()?.Find("CargoContainer") is null)) missing.Add($"{vehicle.Type} has no place for a load");

            var cargo = ObjectParams.Current.GetTemplateData(ObjectParams.Current.GetVehicleCargoDataByVehicleType(vehicle.Type)!).SpecialCargo;
            // Without a parent object the list is empty, so the loop below reports each group as
            // missing instead of stopping at a null.
            var loads = cargo.CargoBoxParentObj?.Load()?.Children ?? [];
            // A load matches when its name without the common prefix equals the group, so names
            // must be at least as long as that prefix.
            foreach (var group in cargo.SpecialCargoData!.Keys)
                if (!loads.Any(load => load.Name[ObjectParams.SPECIAL_CARGO_NAME_PREFIX..] == group)) missing.Add($"{group} on {vehicle.Type}");
            // Loads and places are compared by number only; spare places are allowed.
            if (cargo.SpecialCargoTransform.Count < loads.Count)
                missing.Add($"{vehicle.Type}: {loads.Count} loads, {cargo.SpecialCargoTransform.Count} places");
        }
        Assert.That(missing, Is.Empty);
    }

    /// <summary>Hundreds of them are on the map at once.</summary>
    [Test]
    public void WhatDrivesAndSailsIsLightOnTheMap()
    {
        const float onTheMap = 0.11f; // metres: smaller parts are left out
        var heavy = ModelBook.Exhibits.Where(exhibit => exhibit.Value.IsTravelling)
            .Select(exhibit => (exhibit.Key, Shape.Build(exhibit.Value.Make, onTheMap).WithoutUnderside().Triangles))
            .Where(model => model.Triangles is < 300 or > 1500);
        Assert.That(heavy, Is.Empty);
    }

    /// <summary>Without a graphics card, a triangle smaller than a pixel costs as much as a large one.</summary>
    [Test]
    public void FromAfarTheFleetHasAThirdOfItsTriangles()
    {
        // Holds makers instead of shapes, because each vehicle is built anew for either part size.
        var fleet = FleetBook.Names.Select(name => (Func<Shape>)(() => FleetBook.Make(name, 3))).ToArray();
        // Compares the sums over the fleet, so a single vehicle may keep more than a third of its
        // own triangles.
        Assert.That(Triangles(0.3f), Is.LessThan(Triangles(0.11f) / 3));

        int Triangles(float smallest) => fleet.Sum(make => Shape.Build(make, smallest).WithoutUnderside().Triangles);
    }
}
