/*
 * Ties the shared CardsMove to the contract dialog and adds nothing.
 */
using Client.Contracts;
using Client.Sequences.Steps;

namespace Client.Sequences.Contracting;

public sealed class ContractCompletedCardsMove(ContractCompletedDialog source) : CardsMove(source);
