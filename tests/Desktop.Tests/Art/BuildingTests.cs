/*
 * Checks buildings, towns and the seaport against the game's catalog: each named template needs a
 * model and each named picture must be found, facilities must fit their plots, towns must stay
 * within a triangle budget, and ships must reach their docks. The asset folder, template builders
 * and parameters are set up once for the class, whereas tests that need a running engine create
 * their own TestHost. Triangle counts come from rebuilding shapes out of ModelBook's exhibits at a
 * chosen smallest part size.
 */
using Art.Modelling;
using Art.Models;
using Art.Models.Buildings;
using Art.Pictures;
using Client.Views.Harbour;
using Client.Views.Towns;
using Client.Widgets;
using Engine.Drawing;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Catalog;
using Simulation.Configuration;

namespace Desktop.Tests.Art;

/// <summary>Everything that stands.</summary>
public class BuildingTests
{
    private const float OnTheMap = 0.11f, FromAfar = 0.3f; // metres: smaller parts are left out

    private readonly AssetFolder _assets = AssetFolder.Find()!;

    [OneTimeSetUp]
    public void OpenAssets()
    {
        // The folder has to be a source before the parameters are read from its JSON.
        Resources.Sources.Add(_assets);
        ModelTemplates.Register();
        TemplateBook.Register();
        Parameters.Current = Parameters.GetFromJsonAsset();
    }

    [OneTimeTearDown]
    public void CloseAssets() => Resources.Sources.Remove(_assets);

    [Test]
    public void WhatTheCatalogNamesExists()
    {
        using var engine = new TestHost();
        var catalog = ObjectParams.Current;
        // Template and sprite are gathered as pairs, because both lists below draw on them.
        // Warehouses, towns, props, trade cities and roads keep theirs in other forms and are
        // added to the list they belong to.
        var levels = catalog.FacilityInfos.SelectMany(facility => facility.LevelInfos).Select(level => (level.Template, level.Sprite))
            .Concat(catalog.BusStopLevelInfos.Concat(catalog.GasStationLevelInfos).Concat(catalog.AllianceOfficeLevelInfos).Select(level => (level.Template, level.Sprite)))
            .Concat(catalog.SeaportInfo1.LevelInfos.Select(level => (level.Template, level.Sprite)))
            .Concat(catalog.EntityContainerInfos.Select(container => (container.Template, container.Sprite)))
            .Concat(catalog.PlaceableBuildingInfos.Select(decoration => (decoration.Template, decoration.Sprite))).ToList();

        var templates = levels.Select(level => level.Template)
            .Concat(catalog.WarehouseLevelInfos.SelectMany(level => level.Templates).Select(warehouse => warehouse.Template))
            .Concat(catalog.CityVisuals.SelectMany(town => town.Levels).SelectMany(level => level.Rows).SelectMany(row => row.Blocks))
            .Concat(catalog.PropPools.SelectMany(pool => pool.PoolObjects).Select(prop => prop.Template))
            .Concat(catalog.FacilityLoadUnloadStationsTemplates).Append(catalog.FacilityUnderConstructionTemplate);
        var pictures = levels.Select(level => level.Sprite)
            .Concat(catalog.WarehouseLevelInfos.SelectMany(level => level.Sprites).Select(warehouse => warehouse.Sprite))
            .Concat(catalog.TradeCityInfos.Select(city => city.Icon)).Concat(catalog.RoadLevelInfos.Select(road => road.Sprite));

        Assert.Multiple(() =>
        {
            // A missing template, one that doesn't load and one without a model all end as null
            // here. A missing template is reported as a null name, which still makes the list
            // non-empty.
            Assert.That(templates.Where(template => template?.Load()?.Get<ModelRenderer>()?.Model is null).Select(template => template?.Name).Distinct(),
                Is.Empty, "models");
            Assert.That(pictures.Where(picture => picture is null || Gallery.Find(picture.Name) is null).Select(picture => picture?.Name).Distinct(),
                Is.Empty, "pictures");
        });
    }

    /// <summary>The next building may begin where the plot ends.</summary>
    [Test]
    public void FacilitiesKeepToTheirPlots() => Assert.Multiple(() =>
    {
        foreach (var name in FacilityBook.Names.Select(name => $"{name}-6"))
        {
            var exhibit = ModelBook.Exhibits[name];
            var shape = Shape.Build(exhibit.Make, OnTheMap).WithoutUnderside();
            // The greatest horizontal distance of a corner from the origin, whatever its height: a
            // corner at x 3 and z 4 reaches 5 at scale 1. Measuring a circle makes the result hold
            // however the building is turned.
            float reach = shape.Corners.Max(corner => MathF.Sqrt(corner.Position.X * corner.Position.X + corner.Position.Z * corner.Position.Z)) * exhibit.Scale;
            Assert.That(reach, Is.LessThanOrEqualTo(8.55f), name);
            Assert.That(shape.Triangles, Is.InRange(100, 2600), name);
        }
    });

    /// <summary>There are towns in nearly every view.</summary>
    [Test]
    public void TownsStayLight()
    {
        using var engine = new TestHost();
        Assert.Multiple(() =>
        {
            foreach (var look in ObjectParams.Current.CityVisuals)
                foreach (var level in new[] { 1, 5, 10 })
                {
                    var town = new SceneObject(look.Label);
                    List<SceneObject> houses = [];
                    for (int ring = 0; ring < 2; ring++)
                    {
                        // The inner ring has 6 houses at radius 10, the outer one 10 houses at
                        // radius 16.
                        var (blocks, spots, radius) = (look.Levels[level - 1].Rows[ring].Blocks, ring == 0 ? 6 : 10, 10 + 6 * ring);
                        for (int i = 0; i < spots; i++)
                        {
                            // Spreads the houses evenly, 60 degrees apart on the inner ring and 36
                            // on the outer. The copy below is turned to face the centre, and
                            // blocks are reused in turn when there are fewer of them than spots.
                            var offset = Engine.Values.Quaternion.AngleAxis(360f * i / spots, Engine.Values.Vector3.Up) * Engine.Values.Vector3.Right * radius;
                            houses.Add(blocks[i % blocks.Count]!.Load()!.Copy(offset, Engine.Values.Quaternion.Look(-offset), town));
                        }
                    }
                    // The rule for free ground accepts any place, so no road thins out the plants
                    // and the count isn't flattered.
                    new TownGreenery().Plant(town, look.Label.ToLowerInvariant(), seed: 7, level, radius: 21, new(town.Position, houses, static (_, _) => true), animate: false);

                    // Exhibits are listed without the "model/" prefix that renderers carry.
                    // Repeated names stay in the array, so a house that stands three times counts
                    // three times.
                    var names = town.GetBelow<ModelRenderer>().Select(renderer => renderer.Model!.Name["model/".Length..]).ToArray();
                    Assert.That(names.Sum(name => Triangles(name, OnTheMap)), Is.LessThan(12_000), $"{look.Label} {level}");
                    Assert.That(names.Sum(name => Triangles(name, FromAfar)), Is.LessThan(4_000), $"{look.Label} {level} from afar");
                }
        });

        static int Triangles(string name, float smallest) => Shape.Build(ModelBook.Exhibits[name].Make, smallest).WithoutUnderside().Triangles;
    }

    [Test]
    public void TownGreeneryKeepsOffRoadsAndStaysTheSame()
    {
        using var engine = new TestHost();
        var first = Plant(new SceneObject("first"));
        Assert.That(first, Has.Count.GreaterThan(30));
        Assert.That(first.Where(thing => MathF.Abs(thing.Place.Z) < 4), Is.Empty);
        // Compares names, places and order. The towns differ only in their object's name, so the
        // same seed has to lead to the same plants.
        Assert.That(Plant(new SceneObject("second")), Is.EqualTo(first));

        // a road runs along x
        static List<(string Name, Engine.Values.Vector3 Place)> Plant(SceneObject town)
        {
            // Ground is free from 4 plus the plant's border away from the road's middle line. The
            // caller checks only that no plant's own position is nearer than 4.
            new TownGreenery().Plant(town, "market", seed: 7, level: 5, radius: 21,
                new(town.Position, [], static (place, border) => MathF.Abs(place.Z) >= 4 + border), animate: false);
            return town.GetBelow<ModelRenderer>().ConvertAll(thing => (thing.Model!.Name, thing.Object.Position));
        }
    }

    /// <summary>Ships turn slowly: one that comes in askew would circle its berth for ever.</summary>
    [Test]
    public void EveryShipFindsItsBerth()
    {
        using var engine = new TestHost();
        var levels = ObjectParams.Current.SeaportInfo1.LevelInfos;
        // Takes the last level of the port, whose number of docks must agree with the same level
        // in the parameters.
        var port = SeaportReferences.Of(levels[^1].Template!.Load()!.Copy());
        Assert.That(port.Docks, Has.Length.EqualTo(Parameters.Current.SeaportInfo.LevelInfos[^1].Docks));

        var ship = Templates.Load("view/Ship")!.Copy().Get<Ship>()!.ShipMovement;
        for (int dock = 0; dock < port.Docks.Length; dock++)
            foreach (var way in new[] { ShipPathType.Short, ShipPathType.Medium, ShipPathType.Long })
            {
                // One ship sails all the routes, so this call has to clear whatever the previous
                // voyage left behind.
                ship.SetInitValues(port.GetDockPath(dock, way)!.Path, isArriving: true);
                // Ends as soon as the ship stops by itself. One that keeps circling uses up the
                // 3600 frames and fails below, because it is still simulating.
                for (int frame = 0; frame < 60 * 60 && ship.IsSimulate; frame++) engine.Frame();
                Assert.That((ship.IsSimulate, ship.Object.LocalPosition.Length < 1), Is.EqualTo((false, true)), $"{way} way to dock {dock + 1}");
            }
    }
}
