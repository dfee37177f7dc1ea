namespace Art.Models.Fleet;

/// <summary>The paint of a vehicle: nothing wears more than three colours, besides glass.</summary>
public readonly record struct Coat(uint Strong, uint Light, uint Dark);
