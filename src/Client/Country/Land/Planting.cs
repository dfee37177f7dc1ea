/*
 * Scatters plants, stones and boats over the country by walking grids and shores and asking
 * LandForm what lies at each place. Plan runs the steps in a fixed order: fields come first
 * because the woods keep off the farms that they record, and meadows are cleared last. All steps
 * draw from one row of dice, so a draw added or left out anywhere moves whatever is placed after
 * it. Make gives most plants their size, turn and height on the ground.
 */
using System.Runtime.CompilerServices;

namespace Client.Country.Land;

/// <summary>
/// Finds a place for everything that grows: woods with clearings, clumps in the open, quilts of fields, reeds and stones by the water.
/// The places are always the same ones.
/// </summary>
public sealed class Planting
{
    private const float Spacing = 5.4f, FieldSpacing = 64;
    /// <summary>
    /// Any puts a number from 0 to 2 behind the name, as in "reeds 2", so each group needs a model
    /// for every number.
    /// </summary>
    private const int Kinds = 3; // that each group of plants comes in
    /// <summary>
    /// The limits lie 40 m inside those of LandBuilder on every side.
    /// </summary>
    private static readonly Vector2 FieldSize = new(9.2f, 14), Low = new(80, 130), High = new(880, 930);

    private readonly LandForm _form;
    private readonly Dice _dice = new(11);
    /// <summary>
    /// Circles around the quilts that were laid, which keep off both other quilts and the woods.
    /// </summary>
    private readonly List<(Vector2 At, float Radius)> _farms = [];

    private Planting(LandForm form) => _form = form;

    /// <summary>The plants that give way to roads and buildings.</summary>
    public List<Plant> Plants { get; } = [];

    /// <summary>The plants and stones by the water. They give way too: there are bridges, and the seaport.</summary>
    public List<Plant> Shores { get; } = [];

    /// <summary>The plants and stones where nobody builds.</summary>
    public List<Plant> Scenery { get; } = [];

    /// <summary>Out on the sea.</summary>
    public List<Plant> Boats { get; } = [];

    public static Planting Plan(LandForm form)
    {
        var planting = new Planting(form);
        planting.LayFields();
        planting.LayFords();
        planting.GrowWoods();
        planting.GrowShores();
        planting.LaunchBoats();
        // Only this list is cleared, fields and stepping stones included; shores, scenery and
        // boats stay in meadows.
        planting.Plants.RemoveAll(plant => form.Meadow(plant.At.XZ()) > 0);
        return planting;
    }

    /// <summary>
    /// Tries 13 by 13 squares. The middle can fall anywhere in its square, so quilts don't line up,
    /// and the flora's share of farmland decides whether one is tried.
    /// </summary>
    private void LayFields()
    {
        for (var x = Low.X; x < High.X; x += FieldSpacing)
            for (var z = Low.Y; z < High.Y; z += FieldSpacing)
            {
                var middle = new Vector2(x, z) + new Vector2(_dice.Value, _dice.Value) * FieldSpacing;
                var flora = FloraAt(middle);
                if (_dice.Value < flora.Farmland) LayQuilt(middle, flora);
            }
    }

    /// <summary>Some fields side by side.</summary>
    private void LayQuilt(Vector2 middle, Flora flora)
    {
        const float gap = 1.2f;
        // Covers a whole quilt at any turn: its outer corner lies 9.8 m across and 14.6 m along
        // from the middle, which is 17.6 m away.
        const float reach = 18;
        if (_farms.Exists(farm => (farm.At - middle).Length < farm.Radius + reach)) return;

        var heading = _dice.Range(-30f, 30f) + _dice.Range(0, 2) * 90;
        var turn = Quaternion.AngleAxis(heading, Vector3.Up);
        var laid = 0;
        for (var column = -1; column <= 0; column++)
            for (var row = -1; row <= 0; row++)
            {
                // A quarter of the fields is left out, so that quilts differ in shape.
                if (_dice.Value < 0.25f) continue;
                var way = turn * new Vector3((column + 0.5f) * (FieldSize.X + gap), 0, (row + 0.5f) * (FieldSize.Y + gap));
                var at = middle + way.XZ();
                // Half the diagonal of a field is 8.4 m, so with 10 m of room it stays clear of
                // the banks however it is turned.
                if (!IsOpen(at, 10) || _form.Wood(at) > -9) continue;
                Plants.Add(new("field " + Pick(flora.Fields), at.X0Y(), heading, 1, FieldSize));
                laid++;
            }
        // A quilt without any fields isn't recorded, so woods may grow there.
        if (laid > 0) _farms.Add((middle, reach));
    }

    private void LayFords()
    {
        foreach (var river in _form.Plan.Rivers)
            foreach (var ford in river.Fords.Select(LandForm.Place))
            {
                // The two places of the line nearest to the ford give the river's direction, so a
                // line needs at least two. Which way it points doesn't matter much, as the stones
                // lie on both sides of the ford.
                var next = river.Line.ConvertAll(LandForm.Place).OrderBy(place => (place - ford).Length).Take(2).ToArray();
                var along = (next[1] - next[0]).Normalized;
                // The minus is there because headings run clockwise: a river towards positive Z
                // gets -90.
                var heading = MathF.Atan2(-along.Y, along.X) * Maths.Degrees;
                foreach (var shift in (ReadOnlySpan<float>)[-6.5f, 0.5f, 7])
                    Plants.Add(new(Any("stepping stones"), (ford + along * shift).X0Y(), heading, 1, new(4.5f, 0)));
            }
    }

    private void GrowWoods()
    {
        for (var x = Low.X; x < High.X; x += Spacing)
            for (var z = Low.Y; z < High.Y; z += Spacing)
            {
                // Moves a place by up to 1.9 m each way, so the grid of 5.4 m doesn't show and
                // neighbours still keep 1.6 m apart.
                var place = new Vector2(x, z) + new Vector2(_dice.Value - 0.5f, _dice.Value - 0.5f) * Spacing * 0.7f;
                var chance = _dice.Value;
                if (IsFarmed(place)) continue;
                // Between the foot of a mountain and about 2 m outside of it neither branch holds,
                // which leaves a bare strip.
                if (_form.Mountain(place) > 0) GrowOnSlope(place, chance);
                else if (IsOpen(place, 3.4f)) Grow(place, chance);
            }
    }

    private void Grow(Vector2 place, float chance)
    {
        var flora = FloraAt(place);
        // about evenly spread from 0 to 1, so that the share of woodland is what it says
        var clump = Maths.InverseLerp(0.22f, 0.78f, Noise.At(place * 0.03f + new Vector2(7, 31)) * 0.7f + Noise.At(place * 0.085f) * 0.3f);
        // The drawn woods and the chance clumps compete, and the stronger wins. With a woodland
        // share of 0.3, a clump of 0.8 gives 0.9 and so a grove, one of 0.73 gives 0.27 and so an
        // edge. Inside a drawn wood groves begin 3 m in.
        var wooded = MathF.Max(_form.Wood(place) / 6, (clump - (1 - flora.Woodland)) * 9);
        // A chance of 0.93 or more fails all three tests, which leaves small gaps even in dense
        // woods.
        if (wooded > 0.5f && chance < 0.93f) Add(Pick(flora.Groves), place, 2.7f);
        else if (wooded > 0 && chance < 0.7f) Add(Pick(flora.Edges), place, 2);
        else if (chance < 0.035f) Add(Pick(chance < 0.015f ? flora.Small : flora.Edges), place, 1.8f);
    }

    private void GrowOnSlope(Vector2 place, float chance)
    {
        if (_form.Height(place) is > 0.1f and < 3.4f && chance < 0.5f) Scenery.Add(Make("fir trees", place, 1.8f));
    }

    /// <summary>Along the lines where the ground begins to fall.</summary>
    private void GrowShores()
    {
        foreach (var bank in _form.Banks)
            foreach (var (at, inwards) in bank.Lines.Corners)
            {
                if (_dice.Value > 0.11f) continue;
                // Steps towards the water, which lies inside the lines of lakes and rivers but
                // outside those of the coast.
                var place = at + inwards * (bank.WaterInside ? 1 : -1) * _dice.Range(0.5f, 2.6f);
                // Keeps to the shallow slope, from just below level ground down to -0.6.
                if (_form.Height(place) is > -0.05f or < -0.6f) continue;
                var isWarm = place.Y < 330 || place.Y > 690;
                if (_form.WaterLevel(place) > LandForm.SeaLevel) continue; // fords stay open
                var isWithinReach = place.X > Low.X && place.Y > Low.Y && place.X < High.X && place.Y < High.Y;
                (isWithinReach ? Shores : Scenery).Add(Make(bank.WaterInside ? "reeds" : isWarm && _dice.Value < 0.6f ? "palm grove" : "rocks", place, 1.5f));
            }
    }

    /// <summary>Here and there, within sight of the coast.</summary>
    private void LaunchBoats()
    {
        const int boats = 14;
        const float apart = 90;
        while (Boats.Count < boats)
        {
            var place = new Vector2(_dice.Range(Low.X, High.X), _dice.Range(Low.Y, High.Y));
            // The distance is drawn anew for each boat compared, so boats may come close, but
            // seldom: one 45 m away rules a place out half of the time.
            if (_form.Deep(place) < 9 || _form.IsRiver(place) || Boats.Exists(boat => (boat.At.XZ() - place).Length < apart * _dice.Value)) continue;
            Boats.Add(new("sailboat", place.X0Y() with { Y = LandForm.SeaLevel }, _dice.Range(0f, 360f), 1.2f, default));
        }
    }

    private void Add(string model, Vector2 place, float radius) => Plants.Add(Make(model, place, radius));

    /// <summary>
    /// The foot goes 5 cm into the ground. The radius grows with the scale, and the 0 beside it
    /// marks the plant as round.
    /// </summary>
    private Plant Make(string model, Vector2 place, float radius)
    {
        var scale = _dice.Range(0.85f, 1.1f);
        return new(Any(model), new(place.X, _form.Height(place) - 0.05f, place.Y), _dice.Range(0f, 360f), scale, new(radius * scale, 0));
    }

    /// <summary>Level ground, away from water.</summary>
    private bool IsOpen(Vector2 place, float room)
    {
        foreach (var bank in _form.Banks)
            if (bank.Out(place) > -room) return false;
        return _form.Mountain(place) < -room * 0.6f;
    }

    [MethodImpl(Hot.AtOnce)]
    private bool IsFarmed(Vector2 place)
    {
        foreach (var (at, radius) in _farms)
            if ((at - place).LengthSquared < radius * radius) return true;
        return false;
    }

    private Flora FloraAt(Vector2 place) => Flora.All[_form.Ground.KindAt(place)];
    private string Any(string model) => $"{model} {_dice.Range(0, Kinds)}";
    private string Pick(string[] names) => names[_dice.Range(0, names.Length)];
}
