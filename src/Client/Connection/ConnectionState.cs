namespace Client.Connection;

/// <summary>How far the conversation over a link has come. A disconnected one never comes back; another takes its place.</summary>
public enum ConnectionState { NotConnected, HandshakeSent, HandshakeReceived, InitSent, InitReceived, Go, Disconnected }
