/*
 * Lists the kinds of message; JSON holds their names, not their numbers.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Friends;

[JsonConverter(typeof(StringEnumConverter))]
public enum MessageContentType { AddFriend, InvitationConsumed, GiftReceived, InvitationReceived }
