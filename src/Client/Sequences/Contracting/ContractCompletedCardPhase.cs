/*
 * Ties the shared CardsPhase to the contract dialog and adds nothing.
 */
using Client.Contracts;
using Client.Sequences.Steps;

namespace Client.Sequences.Contracting;

public sealed class ContractCompletedCardPhase(ContractCompletedDialog source) : CardsPhase(source);
