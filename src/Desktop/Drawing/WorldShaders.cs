namespace Desktop.Drawing;

/// <summary>
/// Faces are flat, so light is worked out for corners only; a pixel just looks up whether the sun reaches it.
/// </summary>
internal static class WorldShaders
{
    public const string Vertex = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec4 normal;
        layout(location = 2) in vec4 paint; // alpha of solid things below 1: a lamp or window; of water: nearness of the shore
        layout(location = 3) in vec2 texturePlace;
        layout(location = 4) in vec4 toX;
        layout(location = 5) in vec4 toY;
        layout(location = 6) in vec4 toZ;
        layout(location = 7) in vec4 tint;
        layout(location = 8) in vec4 marks;
        uniform mat4 view, sunView;
        uniform vec3 sun, lit, shade, sky;
        uniform float lamps, grey, time;
        uniform float pulse; // by how much what pulses is brighter just now
        out vec3 ambient, direct, inSun;
        #ifdef WATER
        out vec3 place;
        #endif
        #ifdef THIN
        uniform float scroll, glowing, shine; // glowing 1: as bright as painted
        out vec3 place;
        out float paleness; // of the picture's own colours
        #endif

        vec3 Grey(vec3 colour) { return mix(colour, vec3(dot(colour, vec3(0.3, 0.59, 0.11))), grey * marks.x); }

        void main()
        {
            vec4 p = vec4(position, 1.0);
            vec3 at = vec3(dot(toX, p), dot(toY, p), dot(toZ, p));
            vec3 n = normalize(vec3(dot(toX.xyz, normal.xyz), dot(toY.xyz, normal.xyz), dot(toZ.xyz, normal.xyz)));
            float up = n.y * 0.5 + 0.5;
            vec3 colour = paint.rgb * tint.rgb * (1.0 + marks.y * pulse), dark = shade * (0.86 + 0.14 * up);
            ambient = colour * dark + sky * up;
            direct = colour * (lit - dark) * min(1.0, max(0.0, dot(n, sun)) * 1.25);
        #ifdef WATER
            place = vec3(at.xz, paint.a);
        #elif defined(THIN)
            float side = marks.w > 0.5 ? -1.0 : 1.0;
            place = vec3(texturePlace.x, (texturePlace.y - time * scroll) * side, paint.a * tint.a);
            // under the blue light of the night, roads would no longer look grey
            vec3 calm = vec3(0.42 * lamps);
            ambient = mix(ambient, vec3(dot(ambient, vec3(0.3, 0.59, 0.11))), calm);
            direct = mix(direct, vec3(dot(direct, vec3(0.3, 0.59, 0.11))), calm);
            ambient = mix(ambient, colour * shine, glowing);
            direct *= 1.0 - glowing;
            paleness = grey * marks.x;
        #else
            float glow = 1.0 - paint.a;
            ambient = mix(ambient, mix(vec3(1.0, 0.84, 0.45), vec3(1.0), max(0.0, glow - 0.8)), lamps * glow);
            direct *= 1.0 - lamps * glow;
        #endif
            ambient = Grey(ambient);
            direct = Grey(direct);
            vec4 s = sunView * vec4(at + n * 0.08, 1.0); // a little off the face, or it would shade itself
            inSun = s.xyz * 0.5 + 0.5;
            inSun.z -= marks.z * 10.0; // before everything that could shade it
            gl_Position = view * vec4(at, 1.0);
        }
        """;

    /// <summary>How much of the sun reaches a place.</summary>
    private const string Open = """
        uniform sampler2DShadow shadowMap;
        uniform float strength; // of the shadows

        float Open(vec3 at)
        {
            at.z -= 0.0006;
        #ifdef SOFT
            vec2 a = vec2(0.9, 0.4) / vec2(textureSize(shadowMap, 0)), b = vec2(-a.y, a.x);
            float open = 0.25 * (texture(shadowMap, at + vec3(a, 0.0)) + texture(shadowMap, at - vec3(a, 0.0)) + texture(shadowMap, at + vec3(b, 0.0)) + texture(shadowMap, at - vec3(b, 0.0)));
        #else
            float open = texture(shadowMap, at);
        #endif
            return 1.0 - strength * (1.0 - open);
        }

        """;

    public const string Solid = Open + """
        in vec3 ambient, direct, inSun;
        out vec4 colour;

        void main()
        {
            colour.rgb = ambient + direct * Open(inSun);
            colour.a = dot(colour.rgb, vec3(0.3, 0.59, 0.11)); // brightness, for the smoothing of edges
        }
        """;

    public const string Water = Open + """
        in vec3 ambient, direct, inSun, place;
        uniform vec3 foamLight;
        uniform float time;
        out vec4 colour;

        void main()
        {
            float shore = place.z * 10.0; // metres
            float swing = sin(place.x * 0.55 + time * 0.5) * sin(place.y * 0.47 - time * 0.37);
            float edge = 0.55 + 0.3 * swing;
            // one line of foam stays at the beach, others run towards it and grow as they come
            float run = fract((shore + swing * 0.7 + time * 0.45) / 3.2);
            float foam = 1.0 - smoothstep(edge, edge + 0.12, shore) + (1.0 - smoothstep(0.05, 0.10, run)) * smoothstep(0.0, 0.02, run) * (1.0 - smoothstep(1.5, 6.5, shore)) * 0.6;
            float glint = smoothstep(0.965, 0.985, sin(place.x * 0.9 + place.y * 0.35 + time * 0.35) * sin(place.y * 1.9 - place.x * 0.22 + time * 0.5)) * smoothstep(2.0, 5.0, shore);
            glint *= 1.0 - smoothstep(0.08, 0.16, fwidth(place.x)); // from afar they would be noise
            vec3 c = ambient + direct * Open(inSun);
            colour.rgb = mix(c, foamLight, min(1.0, foam * 0.9 + glint * 0.35));
            colour.a = dot(colour.rgb, vec3(0.3, 0.59, 0.11));
        }
        """;

    /// <summary>For things on the ground, and pictures that stand in the world. Colours leave premultiplied.</summary>
    public const string Thin = Open + """
        in vec3 ambient, direct, inSun, place;
        in float paleness;
        uniform sampler2D picture;
        uniform float covering; // 1 hides what lies behind, 0 only adds to it
        out vec4 colour;

        void main()
        {
            vec4 ink = texture(picture, place.xy) * place.z;
            ink.rgb = mix(ink.rgb, vec3(dot(ink.rgb, vec3(0.3, 0.59, 0.11))), paleness);
            colour = vec4(ink.rgb * (ambient + direct * Open(inSun)), ink.a * covering);
        }
        """;

    public const string DepthVertex = """
        layout(location = 0) in vec3 position;
        layout(location = 4) in vec4 toX;
        layout(location = 5) in vec4 toY;
        layout(location = 6) in vec4 toZ;
        uniform mat4 view;

        void main()
        {
            vec4 p = vec4(position, 1.0);
            gl_Position = view * vec4(dot(toX, p), dot(toY, p), dot(toZ, p), 1.0);
        }
        """;

    public const string DepthFragment = "void main() {}";

    /// <summary>Shadows of what travels, flat on the ground: they take away what the sun gives.</summary>
    public const string GroundShadowVertex = """
        layout(location = 0) in vec3 position;
        uniform mat4 view, sunView;
        out vec3 inSun;

        void main()
        {
            inSun = (sunView * vec4(position, 1.0)).xyz * 0.5 + 0.5;
            gl_Position = view * vec4(position, 1.0);
        }
        """;

    public const string GroundShadowFragment = Open + """
        in vec3 inSun;
        uniform vec3 kept;
        out vec4 colour;

        // no second shadow where a building's lies already
        void main() { colour = vec4(mix(vec3(1.0), kept, Open(inSun)), 1.0); }
        """;
}
