using Newtonsoft.Json.Linq;
using Simulation.Alliances;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Link;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests;

/// <summary>Another player on the server of a duet, with a company like the sample's. He has a link of his own, and may send anything.</summary>
public sealed class Fellow : IDisposable
{
    private readonly Duet _duet;
    private RawClient? _link;
    private List<(string Type, JToken Data)> _heard = [];

    public Fellow(Duet duet, string id)
    {
        (_duet, ID) = (duet, id);
        SampleCompany.WriteTwinTo(duet.Server.Folder, id);
    }

    public string ID { get; }

    /// <summary>A fresh start, with all that the server has of him.</summary>
    public InitResponseParam Enter()
    {
        Leave();
        _link = new(_duet.Server.Port + 1);
        return JSON.From<InitResponseParam>(_link.Enter(ID, ID).ToString())!;
    }

    /// <summary>Gives the types of what comes back. The duet's client has heard its share afterwards.</summary>
    public string Do(Types type, ParamBase data)
    {
        if (_link is null) Enter();
        Listen();
        Send(type, data);
        var answers = Listen();
        _duet.Deliver();
        return answers;
    }

    public string Do(Types type, string other) => Do(type, new IDParam<string> { ID = other });

    /// <summary>The types of all that has come since the last time. A question that is always answered marks the end.</summary>
    public string Listen()
    {
        const string mark = "the end of the news";
        Send(Types.AllianceProfanityCheck, new AllianceProfanityCheckParam
        {
            Type = AllianceEventHandling.ProfanityCheckType.Description,
            Content = mark,
        });
        _heard = [];
        while (_link!.Receive() is var news && (string?)news.Data["Content"] != mark)
        {
            _heard.Add(news);
            if (news.Type is not (nameof(Types.Expunged) or nameof(Types.DeletePlayer))) continue;

            Leave();
            break;
        }
        return string.Join(' ', _heard.Select(news => news.Type));
    }

    /// <summary>The last one of a type, of what was listened to last.</summary>
    public T Heard<T>(Types type) => JSON.From<T>(_heard.Last(news => news.Type == type.ToString()).Data.ToString())!;

    public void Leave()
    {
        _link?.Dispose();
        _link = null;
    }

    public void Dispose() => Leave();

    private void Send(Types type, ParamBase data) => _link!.Send(type.ToString(), _link.LastNumber + 1, JToken.Parse(JSON.To(data)));
}
