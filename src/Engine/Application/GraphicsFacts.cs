namespace Engine.Application;

/// <param name="Name">Of the graphics card, or of the program that stands in for one.</param>
/// <param name="Vendor">Who made it.</param>
/// <param name="Version">Of its interface.</param>
/// <param name="LargestTexture">In pixels along a side.</param>
public sealed record GraphicsFacts(string Name, string Vendor, string Version, int LargestTexture);
