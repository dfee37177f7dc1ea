/*
 * Names the poses a speaking character can be shown in; Default is zero, so an unset field holds
 * it.
 */
namespace Simulation.Catalog;

public enum CharacterPose { Default, Basic, Celebrating, Relaxed, Greeting, Thinking, Pointing }
