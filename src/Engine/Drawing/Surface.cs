namespace Engine.Drawing;

/// <summary>How a surface takes the light.</summary>
public enum Surface
{
    /// <summary>Solid things: sun, shade and shadow, and lamps at night.</summary>
    Solid,

    /// <summary>The sea: the alpha of the painted colours tells how near the shore is.</summary>
    Water,

    /// <summary>Lies on the ground and lets it show through: textures of roads, markings, tinted areas. Takes light like the ground.</summary>
    Layer,

    /// <summary>See-through and always as bright as painted: what the player must find, by night too.</summary>
    Ink,

    /// <summary>Brightens what lies behind and lends it its colour, as lamps do; by day it is off.</summary>
    Light,
}
