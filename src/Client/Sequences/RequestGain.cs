/*
 * Holds the parts of one gain in the row and builds them, together with the burst of particles
 * that the cargo uses too. Create makes the figure and its bonus as neighbours, so that the run
 * can scale them apart. Reset must come before a run, which starts from scale 0 and counts up from
 * "0".
 */
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Sequences;

/// <summary>One of the three things that a finished order pays, as it is counted up: its base, then the total with the bonus.</summary>
public sealed class RequestGain : Component
{
    public SceneObject Element = null!;
    public Label Count = null!;
    public SceneObject BonusElement = null!;
    public Label BonusCount = null!;
    public ParticleSystem Emitter = null!;

    public static RequestGain Create(Spot row, string picture)
    {
        var place = Part.Box(row, "gain").Sized(190, 160);
        var field = Amount.CreateField(place, picture).At(Alignment.MiddleCenter, 0, -20, 180, 116);
        var bonus = TextStyle.Large.Write(place, alignment: Alignment.MiddleCenter).Edged(Tone.Purple).Across(Edge.Bottom, 0, 42);
        return place.Object.Add(new RequestGain
        {
            Element = field.Object,
            Count = field.Value,
            BonusElement = bonus.Object,
            BonusCount = bonus,
            Emitter = CreateEmitter(place, new(picture)),
        });
    }

    /// <summary>
    /// Waits for Restart, since it neither plays at once nor loops. The picture may be null and be
    /// set later, as for the cargo.
    /// </summary>
    public static ParticleSystem CreateEmitter(Spot place, Sprite? picture) => Part.Box(place, "burst").Centered(0, 0).Object.Add(new ParticleSystem
    {
        Sprite = picture,
        PlaysAtOnce = false,
        Loops = false,
        Speed = 480,
        Spread = 70,
        Pull = new(0, -700, 0),
        Size = 44,
        Spin = 160,
    });

    public void Reset(int particles)
    {
        // Sets how many particles the next burst has, but starts none.
        Emitter.Rate = particles;
        Element.LocalScale = BonusElement.LocalScale = Vector3.Zero;
        Count.Text = BonusCount.Text = "0";
    }
}
