/*
 * Names the kinds of step that a ScenarioAction can hold as its ActionID.
 */
namespace Simulation.Catalog;

public enum ParticleScenarioType { DoScale, DoScaleUpDown, DoMove, DoMoveSetTarget, DoRotate, DoFade, DoBoom, DoDelayInRange, DoDrawMove }
