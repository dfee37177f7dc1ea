namespace Desktop.Drawing;

/// <summary>Fine is for graphics cards, Fast for machines without one.</summary>
public enum Quality { Fast, Fine }
