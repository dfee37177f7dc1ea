/*
 * Kinds of message, written to JSON by name, so renaming one changes the saved text.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Social;

[JsonConverter(typeof(StringEnumConverter))]
public enum MessageContentType { AddFriend, InvitationConsumed, GiftReceived, InvitationReceived }
