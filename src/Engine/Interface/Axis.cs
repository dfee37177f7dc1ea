/*
 * Tells layout code whether it is handling widths or heights.
 */
namespace Engine.Interface;

public enum Axis { Horizontal, Vertical }
