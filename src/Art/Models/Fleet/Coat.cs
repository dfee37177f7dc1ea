namespace Art.Models.Fleet;

/// <summary>What a vehicle is painted with: nothing wears more than three colours, besides glass.</summary>
public readonly record struct Coat(uint Strong, uint Light, uint Dark);
