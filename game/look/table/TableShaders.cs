/*
 * Holds the GLSL programs for the table and puts them together from shared pieces of text. Surface
 * joins the vertex stage Corners with Light and a main; wood and metal add Room in front of their
 * main, cloth and print add Felt. Such a main turns picture or tint into linear colour, lights it
 * where needed and hands it to finish, which writes result; Print and View scale result
 * afterwards, for blending. ContactShadow and Glow do without Light and write result directly,
 * untouched by lamp, tone or vignette. Uniform names must agree with TableLight.Values and
 * TableMaterials.Woven.
 */
using Engine;

namespace Blackjack.Look;

/// <summary>One small program for each kind of surface on the table. All of them share the light, the tone and the dark corners.</summary>
public static class TableShaders
{
    /// <summary>Cards, chips and plates: an even surface with a faint gleam.</summary>
    public static readonly Shader Plain = Surface("Plain", """
        void main() {
            vec4 picture = texture(texture0, coordinate);
            vec3 colour = toLinear(picture.rgb / max(picture.a, 0.001)) * toLinear(tint.rgb);
            finish(lit(colour, normalize(normal), lampAt(place, 0.34)) + colour * surface.w);
        }
        """);

    /// <summary>Lacquered wood. It reflects the room, which is what makes it look polished.</summary>
    public static readonly Shader Wood = Surface("Wood", Room + """
        void main() {
            vec3 n = normalize(normal);
            vec3 view = normalize(eye.xyz - place);
            float lamp = lampAt(place, 0.72);
            float grazing = fifth(1.0 - max(dot(n, view), 0.05));
            vec3 colour = toLinear(texture(texture0, coordinate).rgb) * toLinear(tint.rgb);
            vec3 seen = colour * (keyColor.rgb * lamp * max(dot(n, toLight.xyz), 0.0) + ambient(n, lamp));
            finish(seen + room(reflect(-view, n), surface.x) * mix(0.3, 1.0, lamp) * surface.z * (0.045 + 0.75 * grazing));
        }
        """);

    /// <summary>Brass: nothing but reflections in its own colour.</summary>
    public static readonly Shader Metal = Surface("Metal", Room + """
        void main() {
            vec3 n = normalize(normal);
            vec3 view = normalize(eye.xyz - place);
            float lamp = lampAt(place, 0.34);
            float grazing = fifth(1.0 - max(dot(n, view), 0.05));
            vec3 colour = toLinear(tint.rgb);
            vec3 mirror = room(reflect(-view, n), surface.x) * mix(0.3, 1.0, lamp) * mix(colour, vec3(1.0), grazing);
            finish(mirror + gleam(n, view, colour) * keyColor.rgb * lamp);
        }
        """);

    /// <summary>Woven felt, lit thread by thread.</summary>
    public static readonly Shader Cloth = Surface("Cloth", Felt + """
        void main() {
            vec3 thread = texture(weave, place.xz / 0.0384).rgb;
            float nap = texture(texture0, place.xz / 1.2 + 0.5).r;
            finish(felt(clothColor.rgb * (0.75 + 0.45 * thread.b) * (0.72 + 0.56 * nap), thread));
        }
        """);

    /// <summary>Print on the felt, from a grey picture. The ink sinks in between the threads.</summary>
    public static readonly Shader Print = Surface("Print", Felt + """
        void main() {
            vec3 thread = texture(weave, place.xz / 0.0384).rgb;
            float ink = texture(texture0, coordinate).r * (0.80 + 0.20 * smoothstep(0.2, 0.6, thread.b)) * tint.a;
            finish(felt(toLinear(tint.rgb) * (0.74 + 0.42 * thread.b), thread));
            result *= sqrt(ink); // Blending mixes what is seen, not the light: without the root thin lines turn green.
        }
        """);

    /// <summary>The room behind the table, dim beside the light on it.</summary>
    public static readonly Shader View = Surface("View", """
        void main() {
            vec4 picture = texture(texture0, coordinate);
            finish(toLinear(picture.rgb / max(picture.a, 0.001)) * 0.30);
            result *= picture.a;
        }
        """);

    /// <summary>Darkness below a thing, from the alpha of a soft picture.</summary>
    public static readonly Shader ContactShadow = new("ContactShadow", Corners, """
        #version 330
        in vec2 coordinate;
        out vec4 result;
        uniform sampler2D texture0;
        uniform vec4 tint;
        void main() { result = vec4(0.0, 0.0, 0.0, texture(texture0, coordinate).a * tint.a); }
        """);

    /// <summary>Light of its own that partly covers what is below it.</summary>
    public static readonly Shader Glow = new("Glow", Corners, """
        #version 330
        in vec2 coordinate;
        out vec4 result;
        uniform sampler2D texture0;
        uniform vec4 tint;
        void main() { result = texture(texture0, coordinate) * vec4(tint.rgb, 0.8) * tint.a; }
        """);

    /// <summary>
    /// The vertex stage of every program here. It hands on place in the scene's metres, which
    /// lampAt and the felt's tiling rely on, and a normal whose fourth part is 0, so that moving a
    /// piece does not bend it. Blending between corners can shorten that normal, so the mains that
    /// use it normalize it again. The outputs must keep the names the fragment stages read. These
    /// texts have to stay constants: static fields are set in the order they are written, so as a
    /// readonly field this one would still be null when the shaders above are made.
    /// </summary>
    const string Corners = """
        #version 330
        in vec3 vertexPosition;
        in vec2 vertexTexCoord;
        in vec3 vertexNormal;
        uniform mat4 mvp;
        uniform mat4 matModel;
        uniform mat4 matNormal;
        out vec3 place;
        out vec3 normal;
        out vec2 coordinate;
        void main() {
            place = (matModel * vec4(vertexPosition, 1.0)).xyz;
            normal = (matNormal * vec4(vertexNormal, 0.0)).xyz;
            coordinate = vertexTexCoord;
            gl_Position = mvp * vec4(vertexPosition, 1.0);
        }
        """;

    // surface: roughness, metal, lacquer, glow. pool: middle (x, z), full up to, faded out at. vignette: middle, strength, start.
    const string Light = """
        #version 330
        in vec3 place;
        in vec3 normal;
        in vec2 coordinate;
        out vec4 result;
        uniform sampler2D texture0;
        uniform vec4 tint;
        uniform vec4 surface;
        uniform float reflectance;
        uniform vec4 eye;
        uniform vec4 view;
        uniform vec4 toLight;
        uniform vec4 keyColor;
        uniform vec4 ambientColor;
        uniform vec4 pool;
        uniform vec4 vignette;

        // The powers are written out, since a software renderer takes long for the exact ones.
        float fifth(float x) { return x * x * x * x * x; }

        vec3 toLinear(vec3 c) { return c * (c * (c * 0.305306011 + 0.682171111) + 0.012522878); }

        vec3 toScreen(vec3 c) {
            vec3 second = sqrt(c), fourth = sqrt(second), eighth = sqrt(fourth);
            return max(0.662002687 * second + 0.684122060 * fourth - 0.323583601 * eighth - 0.0225411470 * c, 0.0);
        }

        float lampAt(vec3 p, float ignored) {
            float away = length((p.xz - pool.xy) * vec2(1.0, 1.18));
            float bright = 1.0 - smoothstep(pool.z, pool.w, away);
            return mix(mix(0.07, 1.0, bright * sqrt(sqrt(bright))), 1.0, ignored);
        }

        vec3 ambient(vec3 n, float lamp) { return ambientColor.rgb * (0.725 + 0.275 * n.y) * (0.35 + 0.65 * lamp); }

        vec3 gleam(vec3 n, vec3 toEye, vec3 base) {
            vec3 between = normalize(toEye + toLight.xyz);
            float nh = max(dot(n, between), 0.0), nv = max(dot(n, toEye), 0.05), nl = max(dot(n, toLight.xyz), 0.0);
            float a = surface.x * surface.x * surface.x * surface.x;
            float spread = nh * nh * (a - 1.0) + 1.0;
            float k = (surface.x + 1.0) * (surface.x + 1.0) / 8.0;
            float grazing = fifth(1.0 - max(dot(between, toEye), 0.0));
            float shape = a / (12.566 * spread * spread * (nl * (1.0 - k) + k) * (nv * (1.0 - k) + k));
            return (base + (1.0 - base) * grazing) * shape * nl * 1.2;
        }

        vec3 lit(vec3 colour, vec3 n, float lamp) {
            vec3 key = keyColor.rgb * lamp;
            vec3 shine = gleam(n, normalize(eye.xyz - place), vec3(reflectance));
            return colour * (key * max(dot(n, toLight.xyz), 0.0) + ambient(n, lamp)) + shine * key;
        }

        // Unchanged up to 0.62, then a soft shoulder, so that ivory never burns out; one step of noise hides the bands.
        void finish(vec3 c) {
            c = mix(c, 0.62 + 0.38 * (1.0 - exp((0.62 - c) / 0.38)), step(0.62, c));
            c = toScreen(max(c, 0.0));
            vec2 off = (gl_FragCoord.xy / view.xy - vignette.xy) * vec2(view.x / view.y, 1.0) / max(1.0, view.x / view.y);
            float grain = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
            result = vec4(c * (1.0 - vignette.z * smoothstep(vignette.w, 1.05, length(off) * 1.6875)) + (grain - 0.5) / 255.0, 1.0);
        }

        """;

    // A dim warm room with one shaded lamp over the table and a long window of light behind the dealer.
    const string Room = """
        vec3 room(vec3 way, float rough) {
            vec3 c = mix(vec3(0.006, 0.005, 0.005), vec3(0.030, 0.024, 0.018), smoothstep(-0.3, 0.7, way.y));
            float wide = mix(0.006, 0.30, rough * rough);
            float lamp = smoothstep(0.97 - wide, 0.985 + wide * 0.05, dot(way, vec3(-0.0398, 0.9942, 0.0994))) * 1.7;
            float height = (way.y - 0.22) / (0.035 + 0.24 * rough);
            float window = exp(-height * height) * smoothstep(0.1, -0.6, way.z) * 0.7;
            return c + vec3(1.0, 0.74, 0.46) * (lamp + window) * mix(1.0, 0.4, rough);
        }

        """;

    /// <summary>
    /// Shared by Cloth and Print, and placed after Light because it calls lampAt and lit. The
    /// weave's red and green become a slope: 0.5 is level, 0.7 gives 0.22. The normal is built
    /// around straight up and the mesh's own is not read, so this suits only things lying flat.
    /// Sheen grows from 0, seen along the normal, to 0.95 at a grazing look, and is squared. Both
    /// callers divide place by 0.0384, which makes a thread 1.2 mm wide and lets the ink fall on
    /// the same threads as the cloth below.
    /// </summary>
    const string Felt = """
        uniform sampler2D weave;
        uniform vec4 clothColor;

        vec3 felt(vec3 colour, vec3 thread) {
            float lamp = lampAt(place, 0.0);
            vec2 slope = (thread.rg * 2.0 - 1.0) * 0.55;
            vec3 n = normalize(vec3(slope.x, 1.0, slope.y));
            float sheen = 1.0 - max(dot(n, normalize(eye.xyz - place)), 0.05);
            return lit(colour, n, lamp) + clothColor.rgb * 0.22 * sheen * sheen * keyColor.rgb * lamp;
        }

        """;

    /// <summary>
    /// Light must come first, as it opens with the version line and declares what main uses. A main
    /// passed in should end in finish, which takes linear colour and sets alpha to 1; anything
    /// see-through has to scale result after that. The second argument of lampAt is the share of
    /// the pool's falloff to ignore: far outside the pool, felt with 0 gets 0.07 of the lamp, cards
    /// with 0.34 get 0.39 and wood with 0.72 gets 0.74. In finish a value of 0.62 passes unchanged,
    /// while 1.0 is eased down to 0.86 before it is turned into screen colour.
    /// </summary>
    internal static Shader Surface(string name, string main) => new(name, Corners, Light + main);
}
