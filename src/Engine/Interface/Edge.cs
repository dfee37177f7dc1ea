/*
 * Names the four sides of a rectangle, horizontal pair first.
 */
namespace Engine.Interface;

public enum Edge { Left, Right, Top, Bottom }
