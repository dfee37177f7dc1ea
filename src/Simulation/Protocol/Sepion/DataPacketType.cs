/*
 * Names the messages of the hub link; SepionProtocol sends a member's name as text, so renaming
 * one changes the protocol.
 */
namespace Simulation.Protocol.Sepion;

public enum DataPacketType { Handshake, Init }
