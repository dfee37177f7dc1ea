/*
 * Ties the shared CardsPhase to the level-up dialog and adds nothing.
 */
using Client.Rewards;
using Client.Sequences.Steps;

namespace Client.Sequences.Levels;

public sealed class LevelUpCardsPhase(LevelUpRewardsDialog source) : CardsPhase(source);
