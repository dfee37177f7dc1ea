namespace Engine.Interface.Quads;

/// <summary>The treatment of a picture's colours.</summary>
public enum Paint : byte
{
    /// <summary>They are multiplied by the tint.</summary>
    Tinted,

    /// <summary>Its light and shade are kept, its colour is the tint's.</summary>
    Colorized,

    /// <summary>Only its outline is kept, filled with the tint.</summary>
    Silhouette,

    /// <summary>A gleam runs over it from time to time.</summary>
    Shining,
}
