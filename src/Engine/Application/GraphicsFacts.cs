namespace Engine.Application;

/// <param name="Name">The graphics card, or the program that stands in for one.</param>
/// <param name="Vendor">The maker of it.</param>
/// <param name="Version">The version of its interface.</param>
/// <param name="LargestTexture">In pixels along a side.</param>
public sealed record GraphicsFacts(string Name, string Vendor, string Version, int LargestTexture);
